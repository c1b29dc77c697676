import { collection, type WrittenCollection } from './writtenCollection';

/** The pre-made collections in the order in which they are shown. */
export const writtenCollections: WrittenCollection[] = [
  collection(
    'Greetings',
    'Begrüßung',
    'greetings_hi',
    ['Small_talk', 'Questions'],
    'greetings_c1_lk',
    `
    Hello; Bye; Good morning; Good day; Good evening; Good night; See you soon; See you tomorrow; Welcome
    How are you?; I am well.; Nice to meet you.; Thank you; Please; Sorry; Enjoy your meal
    2s You are welcome | Gern geschehen | ~greetings
    6s Good luck | Viel Glück | ~greetings
    10s Have fun | Viel Spaß | ~greetings
    14s Get well soon | Gute Besserung | ~greetings
    20s Congratulations | Herzlichen Glückwunsch | ~greetings
    `,
  ),
  collection(
    'Alphabet',
    'Alphabet',
    'alphabet',
    ['Numbers', 'Deaf_culture'],
    'abc_c1_lk',
    `
    A; B; C; D; E; F; G; H; I (letter); J; K; L; M; N; O; P; Q; R; S; T; U; V; W; X; Y; Z; Ä; Ö; Ü
    2s Sch (letter) | Sch | #letters letter
    6s Sharp s (letter) | Eszett | #letters letter
    `,
  ),
  collection(
    'Questions',
    'Fragen',
    'question_words',
    ['Small_talk', 'Greetings'],
    'questions_c1_lk',
    `
    Who; What; Where; When; Why; How; How much; From where
    What is your name?; Who are you?; Where do you live?; Are you deaf?; What time is it?; Can you help me?
    2s Which | Welche
    6s Where to | Wohin
    10s How old | Wie alt
    14s How long | Wie lange
    18s How old are you? | Wie alt bist du? | DU WIE-ALT
    24s What does that mean? | Was bedeutet das? | BEDEUTEN WAS
    `,
  ),
  collection(
    'Numbers',
    'Zahlen',
    'numbers_1-20',
    ['Alphabet', 'Days_and_weeks'],
    'numbers_c1_lk',
    `
    1; 2; 3; 4; 5; 6; 7; 8; 9; 10; Eleven; Twelve; Thirteen; Fourteen; Fifteen; Sixteen; Seventeen; Eighteen; Nineteen; Twenty
    2s Thirty | 30 | #numbers number
    6s Forty | 40 | #numbers number
    10s Fifty | 50 | #numbers number
    14s Sixty | 60 | #numbers number
    18s Seventy | 70 | #numbers number
    22s Eighty | 80 | #numbers number
    26s Ninety | 90 | #numbers number
    30s Hundred | 100 | #numbers number
    34s Thousand | 1000 | #numbers number
    `,
  ),
  collection(
    'Family',
    'Familie',
    'family_basics',
    ['Extended_family', 'Baby_and_child'],
    'family_c1_ay',
    `
    Family; Mother; Father; Brother; Sister; Child; Baby; Grandmother; Grandfather; Aunt; Uncle; Twins
    2s Parents | Eltern | #family
    6s Siblings | Geschwister | #family
    10s Son | Sohn | #family
    14s Daughter | Tochter | #family
    18s Husband | Ehemann | #family
    22s Wife | Ehefrau | #family
    I have a brother.; Do you have children?; She is my sister.
    `,
  ),
  collection(
    'Extended_family',
    'Verwandte',
    'extended_family',
    ['Family', 'Birthday'],
    'family_c2_ay',
    `
    Grandmother; Grandfather; Aunt; Uncle
    2s Relatives | Verwandte
    6s Cousin | Cousin / Cousine | =COUSIN =COUSINE
    10s Grandchild | Enkelkind
    14s Niece | Nichte
    18s Nephew | Neffe
    22s Mother-in-law | Schwiegermutter
    26s Father-in-law | Schwiegervater
    30s Wedding | Hochzeit | @
    34s Married | Verheiratet
    38s Divorced | Geschieden
    `,
  ),
  collection(
    'Food',
    'Essen',
    'groceries_bag',
    ['Drinks', 'Kitchen'],
    'food_c1_ew',
    `
    Eat; Hungry; Delicious; Full (after eating); Breakfast; Bread; Cheese; Egg; Salad; Potato; Tomato; Carrot; Onion
    Apple; Pear; Banana; Strawberry; Lemon; Cherry; Grapes; Pizza; Pasta; Ice cream; Olive; Salt; Spicy; Honey; Mushroom
    Croissant; Baguette; Fruit; Vegetables; Nut; Pumpkin; Fresh; I am hungry.
    2s Bread roll | Brötchen
    6s Butter | @
    10s Sausage | Wurst
    14s Meat | Fleisch | @Cut_of_meat
    18s Rice | Reis | @Cooked_rice
    22s Soup | Suppe | @Pot_of_food
    26s Chips | Pommes | @French_fries
    30s Cake | Kuchen | @Shortcake
    34s Chocolate | Schokolade | @Chocolate_bar
    38s Sugar | Zucker
    42s Cucumber | Gurke | @
    46s Pepper (vegetable) | Paprika | @Bell_pepper
    50s Garlic | Knoblauch | @
    54s Pineapple | Ananas | @
    58s Sweet | Süß (Geschmack)
    1m2s Sour | Sauer (Geschmack)
    1m6s Vegetarian | Vegetarisch
    1m10s Vegan | =VEGAN
    `,
  ),
  collection(
    'Drinks',
    'Getränke',
    'ice_coffee',
    ['Food', 'Kitchen'],
    'drinks_c1_ew',
    `
    Drink; Thirsty; Water; Coffee; Tea; Milk; Wine; Glass; Cup
    2s Juice | Saft | @Beverage_box
    6s Beer | Bier | @Beer_mug
    10s Lemonade | Limonade
    14s Cocoa | Kakao
    18s Bottle | Flasche
    I would like to drink water.; Do you drink tea?
    `,
  ),
  collection(
    'Kitchen',
    'In der Küche',
    'plate_and_utensils',
    ['Food', 'Home'],
    'kitchen_c1_tb',
    `
    Kitchen; Cook; Plate; Cup; Glass; Knife; Fork; Spoon; Table; Chair; I can cook well.
    2s Bake | Backen
    6s Cut | Schneiden
    10s Pot | Topf
    14s Pan | Pfanne
    18s Bowl | Schüssel | @Bowl_with_spoon
    22s Oven | Backofen
    26s Fridge | Kühlschrank
    30s Dishwasher | Spülmaschine
    `,
  ),
  collection(
    'Home',
    'Haus und Wohnung',
    'rooms_in_the_house',
    ['Kitchen', 'Tools'],
    'home_c1_tb',
    `
    House; Flat; Live; At home; Kitchen; Bathroom; Bedroom; Living room; Garden; Toilet; Door; Window; Key
    Table; Chair; Bed; Sofa; Lamp; Television; Picture; Shelf; Carpet; Clean; Where is the toilet?; My flat is small.
    2s Stairs | Treppe
    6s Roof | Dach
    10s Cellar | Keller
    14s Balcony | Balkon
    18s Shower | Dusche | @
    22s Mirror | Spiegel | @
    26s Wardrobe | Schrank
    30s Light | Licht
    34s Flashing doorbell | Lichtklingel
    38s Rent | Miete
    42s Move house | Umziehen (Wohnung)
    46s Rubbish | Müll | @Wastebasket
    `,
  ),
  collection(
    'Animals',
    'Tiere',
    'animals',
    ['Nature', 'Colours'],
    'animals_c1_ew',
    `
    Dog; Cat; Rabbit; Fish; Cow; Horse; Pig; Sheep; Chicken; Elephant; Lion; Monkey; Bear; Snake; Bird; Mouse; Butterfly; Bee; Spider
    2s Hamster | @
    6s Duck | Ente | @
    10s Goat | Ziege | @
    14s Fox | Fuchs | @
    18s Wolf | @
    22s Hedgehog | Igel | @
    26s Squirrel | Eichhörnchen | @Chipmunk
    30s Deer | Hirsch | @
    34s Owl | Eule | @
    38s Frog | Frosch | @
    42s Snail | Schnecke | @
    46s Tiger | @
    50s Giraffe | @
    54s Crocodile | Krokodil | @
    58s Turtle | Schildkröte | @
    1m2s Penguin | Pinguin | @
    1m6s Dolphin | Delfin | @
    1m10s Whale | Wal | @
    I have a dog.
    `,
  ),
  collection(
    'Feelings',
    'Gefühle',
    'emotions_and_feelings_basics',
    ['Hospital', 'Small_talk'],
    'feelings_c1_ew',
    `
    Happy; Sad; Tired; Angry; Afraid; Nervous; Proud; In love; Bored; Embarrassed; Surprised; Serious; Laugh; Cry; Smile
    Love; Hug; Comfort; Trust; Miss (someone); Be glad; Are you afraid?; I love you.; I am glad.
    2s Disappointed | Enttäuscht | @Disappointed_face
    6s Excited | Aufgeregt
    10s Lonely | Einsam
    14s Jealous | Eifersüchtig
    18s Curious | Neugierig
    22s Shy | Schüchtern
    26s Relaxed | Entspannt | @Relieved_face
    30s Satisfied | Zufrieden
    34s Grateful | Dankbar
    38s Stressed | Gestresst
    42s Worry | Sich Sorgen machen
    46s Hope | Hoffen
    `,
  ),
  collection(
    'Everyday_verbs',
    'Verben im Alltag',
    'everyday_actions',
    ['Opposites', 'Hobbies'],
    'verbs_c1_jm',
    `
    Eat; Drink; Sleep; Get up; Work; Go; Come; Wait; Look; Sit; Open; Close; Cook; Clean; Help; Write; Read; Learn; Live; Play
    Buy; Pay; Need; Like; Know; Understand; Forget; Remember; Begin; Do; Want; Try; See; Hear
    2s Give | Geben
    6s Take | Nehmen
    10s Bring | Bringen
    14s Search | Suchen
    18s Find | Finden
    22s Stand | Stehen
    26s Wash | Waschen
    30s Brush teeth | Zähne putzen | @Toothbrush
    34s Think | Denken
    38s Say | Sagen
    42s Tell | Erzählen
    46s Ask | Fragen
    50s Answer | Antworten
    54s Show | Zeigen
    58s Believe | Glauben
    `,
  ),
  collection(
    'Deaf_culture',
    'Kultur der Gehörlosen',
    'star',
    ['Alphabet', 'Small_talk'],
    'deafculture_c1_lk',
    `
    Deaf; Hearing; Sign language; Sign; Interpreter; Hearing aid; Fingerspell; Name; History; Right (entitlement)
    2s Hard of hearing | Schwerhörig | ~hearing
    6s Hearing child of deaf parents | Coda
    10s Cochlear implant | Cochlea-Implantat
    14s Sign name | Gebärdenname
    18s Facial expression | Mimik
    22s Read lips | Lippenlesen
    26s Subtitles | Untertitel
    30s Deaf club | Gehörlosenverein
    34s Culture | Kultur
    38s Community | Gemeinschaft
    42s Accessible | Barrierefrei
    46s Poetry in sign language | Gebärdenpoesie
    50s Theatre | Theater
    54s Applaud | Applaudieren
    Are you deaf?; I am learning sign language.; Sign language is important.
    `,
  ),
  collection(
    'Opposites',
    'Gegensätze',
    'books_and_coffee',
    ['Everyday_verbs', 'Colours'],
    'opposites_c1_lk',
    `
    Good; Bad; Big; Small; Young; Old; Fast; Slow; Long; Short; Near; Far; Easy; Difficult; Cheap; Expensive; Same; Different
    Warm; Cold; Strong; Weak; Correct; Wrong; Loud; Quiet; Wet; Dry; Light (colour); Dark; Open; Close; Win; Lose; Sick; Healthy
    Empty
    2s Full | Voll | ~opposites
    6s Hard | Hart | ~opposites
    10s Soft | Weich | ~opposites
    14s Clean (not dirty) | Sauber | ~opposites
    18s Dirty | Schmutzig | ~opposites
    22s Thick | Dick | ~opposites
    26s Thin | Dünn | ~opposites
    `,
  ),
  collection(
    'Colours',
    'Farben',
    'colors_basics',
    ['Clothes', 'Opposites'],
    'colours_c1_ay',
    `
    Colour; Red; Blue; Green; Yellow; Orange; Purple; Pink; Brown; Black; White; Grey; Gold; Silver; Turquoise; Light (colour); Dark
    2s Colourful | Bunt
    Striped; Dotted; Checked; Flowered; Plain
    `,
  ),
  collection(
    'Clothes',
    'Kleidung',
    'clothes',
    ['Colours', 'Body'],
    'clothes_c1_ay',
    `
    Wear; Get dressed; Trousers; Jacket; Dress; Shoe; T-shirt; Skirt; Hat; Scarf; Glasses; Sunglasses; Ring; Necklace; Earring; Wristwatch; Bag
    What are you wearing?
    2s Jumper | Pullover
    6s Shirt | Hemd
    10s Coat | Mantel
    14s Jeans | =JEANS
    18s Sock | Socke | @Socks
    22s Boots | Stiefel | @Womans_boot
    26s Gloves | Handschuhe | @
    30s Cap | Mütze | @Billed_cap
    34s Belt | Gürtel
    38s Tie | Krawatte | @Necktie
    42s Pyjamas | Schlafanzug
    `,
  ),
  collection(
    'Body',
    'Körper',
    'body_basics',
    ['Hospital', 'Clothes'],
    'body_c1_ay',
    `
    Head; Face; Hair; Eye; Eyebrow; Ear; Nose; Mouth; Tooth; Arm; Hand; Belly; Leg; Foot; Beard
    2s Neck | Hals | #body
    6s Shoulder | Schulter | #body
    10s Back | Rücken | #body
    14s Chest | Brust | #body
    18s Elbow | Ellbogen | #body
    22s Finger | #body
    26s Knee | Knie | #body
    30s Tongue | Zunge | #face @
    34s Heart | Herz | #body @Anatomical_heart
    38s Bone | Knochen | #body @
    `,
  ),
  collection(
    'Hospital',
    'Im Krankenhaus',
    'doctor',
    ['Emergency', 'Body'],
    'hospital_c1_jm',
    `
    Doctor; Nurse; Sick; Healthy; Pain; Better; Appointment; Interpreter; Birth; Pregnant; Are you ill?; I need a doctor.; I need an interpreter.
    2s Hospital | Krankenhaus | @
    6s Operate | Operieren
    10s Examine | Untersuchen | @Stethoscope
    14s Medicine | Medikament | @Pill
    18s Injection | Spritze | @Syringe
    22s Blood | Blut | @Drop_of_blood
    26s Plaster | Pflaster | @Adhesive_bandage
    30s Fever | Fieber | @Thermometer
    34s Cough | Husten
    38s Cold (illness) | Schnupfen
    42s Headache | Kopfschmerzen
    46s Stomach ache | Bauchschmerzen
    50s Allergy | Allergie
    54s Health insurance | Krankenkasse
    `,
  ),
  collection(
    'Emergency',
    'Im Notfall',
    'ambulance',
    ['Hospital', 'Questions'],
    'emergency_c1_jm',
    `
    Help; Careful; Stop; Police; Fire brigade; Doctor; Pain; Can you help me?; I need a doctor.
    2s Emergency | Notfall
    6s Accident | Unfall
    10s Ambulance | Krankenwagen | @
    14s Fire | Feuer | @
    18s Danger | Gefahr
    22s Injured | Verletzt
    26s Unconscious | Bewusstlos
    30s Emergency exit | Notausgang
    34s Call | Anrufen
    40s Please call an ambulance! | Bitte ruf einen Krankenwagen! | KRANKENWAGEN ANRUFEN BITTE
    `,
  ),
  collection(
    'Days_and_weeks',
    'Tage und Wochen',
    'days_of_the_week',
    ['Months_and_seasons', 'Numbers'],
    'days_c1_lk',
    `
    Today; Tomorrow; Yesterday; Week; Weekend; Monday; Tuesday; Wednesday; Thursday; Friday; Saturday; Sunday
    Morning; Noon; Evening; Night; Clock; Hour; Minute; Soon; Every day; Next week; What time is it?; Do you have time today?
    2s Day | Tag
    6s Date | Datum | @Calendar
    `,
  ),
  collection(
    'Months_and_seasons',
    'Monate, Jahreszeiten',
    'months_and_seasons',
    ['Days_and_weeks', 'Weather'],
    'months_c1_lk',
    `
    Year
    2s Month | Monat
    6s January | Januar | #months
    10s February | Februar | #months
    14s March | März | #months
    18s April | #months
    22s May | Mai | #months
    26s June | Juni | #months
    30s July | Juli | #months
    34s August | #months
    38s September | #months
    42s October | Oktober | #months
    46s November | #months
    50s December | Dezember | #months
    Spring; Summer; Autumn; Winter
    `,
  ),
  collection(
    'Weather',
    'Wetter',
    'weather',
    ['Nature', 'Months_and_seasons'],
    'weather_c1_ew',
    `
    Weather; Sun; Rain; Cloud; Wind; Snow; Warm; Cold; It is raining today.
    2s Thunderstorm | Gewitter | @Cloud_with_lightning
    6s Storm | Sturm | @Tornado
    10s Fog | Nebel | @
    14s Rainbow | Regenbogen | @
    18s Umbrella | Regenschirm | @
    22s Hot | Heiß | ~opposites
    `,
  ),
  collection(
    'Nature',
    'Natur',
    'nature',
    ['Animals', 'Weather'],
    'nature_c1_ew',
    `
    Tree; Flower; Forest; Mountain; Sea; Lake; Beach; Island; Sun; Full moon; World; Garden
    2s Plant | Pflanze | @Potted_plant
    6s Leaf | Blatt (Pflanze) | @Fallen_leaf
    10s Grass | Gras
    14s Rose | @
    18s River | Fluss
    22s Stone | Stein | @Rock
    26s Star | Stern | @
    30s Sky | Himmel
    34s Environment | Umwelt
    `,
  ),
  collection(
    'School',
    'Schule',
    'school_basics',
    ['Work', 'Hobbies'],
    'school_c1_lk',
    `
    School; Teacher; Pupil; Learn; Read; Write; Explain; Question; Homework; Exam; Practise; Certificate; University; Library; Course
    Pen; Paper; Scissors; Exercise book; Book; Maths; German; English; Art; Biology; Music; Physics; Chemistry; History; Geography; Sport
    I have a question.; The exam is difficult.
    2s Class | Klasse
    6s Blackboard | Tafel
    10s Glue | Kleber
    14s Ruler | Lineal | @Straight_ruler
    18s School bag | Schulranzen | @Backpack
    22s Calculate | Rechnen | @Abacus
    26s School holidays | Ferien
    30s Nursery school | Kindergarten
    `,
  ),
  collection(
    'Work',
    'Beruf und Arbeit',
    'woman_leader',
    ['School', 'Tools'],
    'work_c1_tb',
    `
    Work; Profession; Office; Colleague; Boss; Break; Meeting; Money; Earn; Apprenticeship; Study; Doctor; Nurse; Baker; Cook (person)
    Gardener; Hairdresser; Carpenter; Teacher; Interpreter; What is your profession?
    2s Company | Firma
    6s Factory | Fabrik | @
    10s Application | Bewerbung
    14s Contract | Vertrag
    18s Unemployed | Arbeitslos
    22s Pension | Rente
    26s Engineer | Ingenieur / Ingenieurin
    `,
  ),
  collection(
    'Tools',
    'Werkzeug',
    'tools',
    ['Work', 'Home'],
    'tools_c1_tb',
    `
    2s Ladder | Leiter (Gerät) | @
    6s Hammer | @
    10s Nail | Nagel (aus Metall)
    14s Saw | Säge | @Carpentry_saw
    18s Screw | Schraube
    22s Screwdriver | Schraubenzieher | @
    26s Paintbrush | Pinsel | @
    30s Build | Bauen
    34s Repair | Reparieren | @Wrench
    38s Broken | Kaputt
    `,
  ),
  collection(
    'Hobbies',
    'Hobbys',
    'hobbies',
    ['Sports', 'Music'],
    'hobbies_c1_jm',
    `
    Hobby; Free time; Read; Cook; Paint; Dance; Swim; Cycle; Hike; Play; What is your hobby?; I often go swimming.
    2s Cinema | Kino | @
    6s Take photos | Fotografieren
    10s Chess | Schach | @Chess_pawn
    14s Board game | Brettspiel | @Game_die
    18s Fishing | Angeln | @Fishing_pole
    22s Sew | Nähen | @Sewing_needle
    26s Knit | Stricken | @Yarn
    30s Go for a walk | Spazieren gehen
    `,
  ),
  collection(
    'Sports',
    'Sport und Spiel',
    'sports',
    ['Hobbies', 'Travel'],
    'sports_c1_jm',
    `
    Sport; Football; Swim; Run; Cycle; Dance; Climb; Ride (a horse); Ski; Tennis; Ball; Team; Win; Lose; I can swim.; Our team wins!
    2s Basketball | @
    6s Volleyball | @
    10s Table tennis | Tischtennis | @Ping_pong
    14s Box | Boxen | @Boxing_glove
    18s Skate | Schlittschuh laufen | @Ice_skate
    22s Surf | Surfen | @Person_surfing
    26s Sail | Segeln | @Sailboat
    30s Medal | Medaille | @Sports_medal
    34s World games for deaf athletes | Deaflympics
    `,
  ),
  collection(
    'Music',
    'Musik',
    'music_guitar',
    ['Hobbies', 'Birthday'],
    'music_c1_ew',
    `
    Music; Dance
    2s Guitar | Gitarre | @
    6s Piano | Klavier | @Musical_keyboard
    10s Drum | Trommel | @
    14s Violin | Geige | @
    18s Trumpet | Trompete | @
    22s Concert | Konzert
    26s Rhythm | Rhythmus
    30s Song in sign language | Gebärdenlied
    `,
  ),
  collection(
    'Travel',
    'Reisen',
    'travel_van',
    ['Countries', 'Weather'],
    'travel_c1_jm',
    `
    Holiday; Suitcase; Pack; Bus; Train; Car; Bicycle; Plane; Boat; Travel (by vehicle); Fly; Station; Ticket; Arrive; Late; Hotel; Room; Stay overnight
    Left; Right; Straight on; Street; Near; Far; Beach; Sea; Tent; Camera; I am going by train.; When does the train arrive?
    2s Passport | Reisepass | @Passport_control
    6s Map | Landkarte | @World_map
    10s Airport | Flughafen
    14s Ship | Schiff | @
    18s Tram | Straßenbahn | @
    22s Underground | U-Bahn | @Metro
    26s Taxi | @
    30s Motorcycle | Motorrad | @
    34s Traffic lights | Ampel | @Vertical_traffic_light
    38s Traffic jam | Stau
    42s Get on | Einsteigen
    46s Get off | Aussteigen
    `,
  ),
  collection(
    'Countries',
    'Länder und Städte',
    'earth_hug',
    ['Travel', 'Nature'],
    'countries_c1_lk',
    `
    Country; Europe; Germany; Austria; Switzerland; Poland; Denmark; Netherlands; France; Italy; Spain; Turkey; Greece; Russia; Canada; China
    City; Berlin; Hamburg; Munich; Cologne; Leipzig; Paris; Rome; Venice; Where do you come from?; I come from Germany.
    2s England | #countries @Flag_of_England
    6s Portugal | #countries @Flag_of_Portugal
    10s Sweden | Schweden | #countries @Flag_of_Sweden
    14s Norway | Norwegen | #countries @Flag_of_Norway
    18s Belgium | Belgien | #countries @Flag_of_Belgium
    22s Czech Republic | Tschechien | #countries @Flag_of_Czechia
    26s Ukraine | #countries @Flag_of_Ukraine
    30s Syria | Syrien | #countries
    34s USA | #countries @Flag_of_United_States
    38s Brazil | Brasilien | #countries @Flag_of_Brazil
    42s Japan | #countries @Flag_of_Japan
    46s India | Indien | #countries @Flag_of_India
    50s Africa | Afrika
    `,
  ),
  collection(
    'Birthday',
    'Geburtstag',
    'birthday_cake',
    ['Christmas', 'Family'],
    'birthday_c1_ay',
    `
    Invite; Visit; Friend; Cake; Congratulations
    2s Birthday | Geburtstag
    6s Celebrate | Feiern | @Party_popper
    10s Gift | Geschenk | @Wrapped_gift
    14s Candle | Kerze | @
    18s Balloon | Luftballon | @
    22s Guest | Gast
    26s Wish | Wünschen
    32s When is your birthday? | Wann hast du Geburtstag? | DEIN GEBURTSTAG WANN
    `,
  ),
  collection(
    'Christmas',
    'Weihnachten',
    'christmas-tree',
    ['Birthday', 'Months_and_seasons'],
    'christmas_c1_ay',
    `
    Winter; Snow; Candle; Gift; Family
    2s Christmas | Weihnachten
    6s Merry Christmas | Frohe Weihnachten | ~greetings
    10s Christmas tree | Weihnachtsbaum | @
    14s Father Christmas | Weihnachtsmann | @Santa_Claus
    18s Angel | Engel | @Baby_angel
    22s Biscuits | Plätzchen | @Cookie
    26s Snowman | Schneemann | @
    30s New Year's Eve | Silvester | @Fireworks
    34s Happy New Year | Frohes neues Jahr | ~greetings
    38s Easter | Ostern
    `,
  ),
  collection(
    'Baby_and_child',
    'Baby und Kind',
    'babies',
    ['Family', 'Animals'],
    'baby_c1_ay',
    `
    Baby; Child; Boy; Girl; Twins; Birth; Pregnant; Breastfeed; Baby bottle; Milk; Nappy; Bathe; Get dressed; Sleep; More; Finished
    Toy; Teddy bear; Ball; Pram; Dummy; Crawl; The baby is sleeping.; The baby is hungry.
    2s Doll | Puppe
    6s Playground | Spielplatz
    10s Swing | Schaukel
    14s Slide | Rutsche | @Playground_slide
    18s Grow | Wachsen
    `,
  ),
  collection(
    'Small_talk',
    'Ins Gespräch kommen',
    'questions_for_small_talk',
    ['Greetings', 'Questions'],
    'smalltalk_c1_tb',
    `
    Yes; No; Maybe; Please; Sorry; Again, please.; I do not understand.; I do not know.; I have a question.; How do you sign that?
    Are you new?; You sign well!; What is your hobby?; Where do you come from?; I like you.
    2s Of course | Natürlich
    6s Exactly | Genau
    10s Great | Toll | @Thumbs_up
    14s What a pity | Schade
    18s No idea | Keine Ahnung
    22s It does not matter | Ist egal
    26s Interesting | Interessant
    `,
  ),
  collection(
    'Phone_and_internet',
    'Handy und Internet',
    'learn',
    ['Work', 'Hobbies'],
    'media_c1_tb',
    `
    Phone; Camera; Television; Picture; Write; Call; Subtitles
    2s Internet | =INTERNET
    6s Laptop | @
    10s Message | Nachricht | @Speech_balloon
    14s E-mail | E-Mail | @E_mail
    18s Send | Schicken
    22s Video call | Videoanruf
    26s Password | Passwort
    30s Battery | Akku | @
    34s Charge | Aufladen | @Electric_plug
    `,
  ),
];
