import { View } from 'react-native';
import { headPictures } from '@/assets/drawn/headPictures';
import { SubComponent } from '@/core/SubComponent';
import { Picture } from '@/platform/Picture';

const pictures = Object.values(headPictures);
const MOST_SPARE_HEADS = 10;
/** One may pass before the row is drawn again. */
const LEAST_SPARE_HEADS = 2;
const REDRAW_MS = 1000;

interface Props {
  /** How many heads are seen at once. */
  visibleCount: number;
  headsPerSecond: number;
  headSize: number;
  /** From one head to the next; they overlap. */
  step: number;
}

/** The heads on a row that slides to the left. Those that have left are dropped, and others follow. */
export class ImageContainer extends SubComponent<Props> {
  createdAt = Date.now();
  timer?: ReturnType<typeof setInterval>;

  override extraComponentDidMount() {
    this.timer = setInterval(() => this.forceUpdate(), REDRAW_MS);
  }

  override extraComponentWillUnmount() {
    clearInterval(this.timer);
  }

  override render() {
    const { visibleCount, headsPerSecond, headSize, step } = this.props;
    const passed = Math.floor(((Date.now() - this.createdAt) * headsPerSecond) / 1000);
    return (
      <View style={{ flexDirection: 'row', marginLeft: passed * step }}>
        {Array.from({ length: getDrawnCount(visibleCount) }, (_, i) => (
          <Picture
            key={i + passed}
            source={pictures[(i + passed) % pictures.length]!()}
            style={{ width: headSize, height: headSize, marginLeft: step - headSize }}
          />
        ))}
      </View>
    );
  }
}

export function getDrawnCount(visibleCount: number): number {
  const seen = Math.ceil(visibleCount);
  const spare = Math.min(MOST_SPARE_HEADS, pictures.length - seen - 2);
  return seen + Math.max(spare, LEAST_SPARE_HEADS);
}
