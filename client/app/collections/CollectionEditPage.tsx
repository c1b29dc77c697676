import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { nonKeyboardHeight } from '@/core/nonKeyboardHeight';
import { screenWidth } from '@/core/screenWidth';
import { getLU } from '@/course/getLU';
import { InputFieldObj } from '@/fields/InputFieldObj';
import { leaveMissingPage } from '@/navigation/leaveMissingPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { splitIntoLines } from '@/texts/splitIntoLines';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { outOfReach } from '@/view/outOfReach';
import { SpokenHeading } from '@/view/SpokenHeading';
import { CollectionEdit_AddedSigns } from './CollectionEdit_AddedSigns';
import { CollectionEdit_SearchField } from './CollectionEdit_SearchField';
import { CollectionEdit_SignPopup } from './CollectionEdit_SignPopup';
import { CollectionEdit_SignResults } from './CollectionEdit_SignResults';
import { CollectionEdit_TopBar, goBackInEditing } from './CollectionEdit_TopBar';
import { createCollection } from './createCollection';
import { doSearch } from './doSearch';
import { getListHeight } from './getListHeight';
import { LocalState_CollectionEdit as local } from './LocalState_CollectionEdit';
import { openCollectionTitleField } from './openCollectionTitleField';

const pageSettings = new PageSettings({ topBar: { showBackIcon: true, onPressBackIcon: goBackInEditing } });

/** Where learners fill a collection of their own. */
export default class CollectionEditPage extends Page {
  private searchField: InputFieldObj;

  constructor(props: object) {
    super(props, 'CollectionEditPage', pageSettings, ['Page update', 'Keyboard toggle']);
    if (isDevUser() && !isOwnOpen()) gState.activeCollection = createTestCollection();
    this.searchField = new InputFieldObj({
      id: 'add-lu-search',
      initiallySelected: true,
      forceSelect: true,
      onValueChange: this.onValueChange,
      onSubmit: this.onSubmit,
    });
    gState.activeInputFields = [this.searchField];
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (!isOwnOpen()) leaveMissingPage();
  }

  onValueChange = () => doSearch({ isTyped: true, queryStr: this.searchField.getValue() });
  onSubmit = () => {};

  onPressAddSign = () => {
    gState.buttonPressHistory.push(`CEP onPressAddSign <${gState.activePage}>`);
    local.state = 'SEARCH';
    this.forceUpdate();
    this.searchField.select();
  };

  override render() {
    if (!isOwnOpen()) return null;
    return (
      <View style={{ width: screenWidth(), height: nonKeyboardHeight(), alignItems: 'center' }}>
        <View {...outOfReach(!!local.activeLU)} style={{ flex: 1, alignSelf: 'stretch', alignItems: 'center' }}>
          <CollectionEdit_TopBar />
          {local.state === 'LIST' ? this.drawList() : drawSearch()}
        </View>
        <CollectionEdit_SignPopup />
      </View>
    );
  }

  private drawList() {
    return (
      <>
        <Title />
        {gState.activeCollection!.getIdArr().length ? <CollectionEdit_AddedSigns /> : <EmptyText />}
        {local.activeLU ? (
          <View style={{ height: cw(24) }} />
        ) : (
          <Button
            textId="Add sign"
            widthCW={160}
            horizontalPaddingCW={18}
            marginTop={cw(24)}
            setScreenBottomMargin
            onPress={this.onPressAddSign}
          />
        )}
      </>
    );
  }
}

/** A link may have opened another one meanwhile. */
const isOwnOpen = () => !!gState.activeCollection?.getIfSelfMade();

const drawSearch = () => (
  <>
    <SpokenHeading textId="Add signs" />
    <CollectionEdit_SearchField />
    <CollectionEdit_SignResults />
  </>
);

function Title() {
  const collection = gState.activeCollection!;
  return (
    <Div
      label="Edit title"
      onPress={() => openCollectionTitleField(collection)}
      makeStandardWidth
      flexDirection
      alignItems="center"
      marginBottomCW={20}
    >
      <Div
        text={collection.getTitle()}
        accessibilityRole="header"
        makeBoldest
        fontSizeFS={20}
        color="#011E2B"
        extraStyleParams={{ flexShrink: 1, minWidth: 0 }}
      />
      <Div sourceId="Icon_Edit" sizeCW={20} marginLeftCW={8} />
    </Div>
  );
}

const EmptyText = () => (
  <Div heightNum={getListHeight()} extraStyleParams={{ flexShrink: 1 }} putContentCenter>
    <Div
      text={splitIntoLines({ textId: 'Signs will appear here as you add them.', fontSizeFS: 14 })}
      fontSizeFS={14}
      color="#686D73"
      textAlignCenter
    />
  </Div>
);

/** Developers open the page by its name. */
function createTestCollection() {
  const collection = createCollection('Automatic test-collection');
  for (const id of ['Doughnut', 'France', '10']) if (getLU(id)) collection.addThing(id);
  return collection;
}
