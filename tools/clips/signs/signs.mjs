/**
 * How signs look, by the English word (see readSign.mjs for the words used here). They follow what is generally known of
 * German Sign Language: stand-ins for recordings, not a reference.
 */
const text = `
hello: flat up.fore temple > out0.5 up-out.fore :glad
bye: flat up.fore high nod :glad
good morning: ring up.in mouth > fore > flat in.back low > up2 in-up.back :glad
good day: ring up.in mouth > fore > index up.in high > out
good evening: ring up.in mouth > fore > both flat up.fore high > in-down.down down1.5
good night: ring up.in mouth > fore > flat up.in ear by-palm :asleep
thank you: flat up.back chin > fore-down :glad
you're welcome: flat fore.up front > out-fore :glad
please: flat up.in centre > fore0.5 again | flat up.in centre
sorry: flat in.down centre > in-fore again | flat in-fore.up centre :sad
excuse me: flat in.down centre > fore again | flat in-fore.up centre
see you: v up.back eye > fore1.5 fore.down
welcome: both flat fore.up side > in-back1.5 in.up :glad
how are you: both bent in.back chest > fore .up :what
nice to meet you: both index up.in side > in1.5 :glad
yes: fist fore.down front nod :yes
no: index up.fore high shake :no
not: flat up.fore front > out-down1.5 :no
maybe: turns flat fore.up front > up again :tilt
i: index in-back.down chest tap
you: index fore.down front > fore
he: index out-fore.down front > out
she: index out-fore.down front > out
it: index fore-down.down front > down
we: index in-back.down shoulder > fore-in > in-back
you all: index fore.down side > in2
they: index out-fore.down front > out > in0.5
my: flat in.back chest tap
your: flat up.fore front > fore
his: flat up.out front > out
our: flat in.back shoulder > in1.5
name: u in.back temple > fore-out0.6
what: spread fore.up front shake :what
who: l up.in chin wiggle :what
where: both flat fore.up front shake :what
how: both a in.back centre > twist :what
why: index in.back shoulder > fore-down1.5 index fore.up :what
when: spread up.in cheek wiggle :what
how much: both spread fore.up front wiggle :what
how many: both spread up.back front wiggle :what
which: turns thumb up.in front > up again :what
where from: index fore.down front > back1.5 back.down :what
where to: index fore.down front > fore1.5 :what
deaf: index up-in.fore ear > index up-in.back mouth
hearing: index up-in.back mouth wheel
sign language: turns spread up-in.in front wheel
interpreter: turns v up-in.in front twist
learn: spread in.up low > beak in.back forehead | flat in-fore.up low
practise: fist in.back low saw | flat in-fore.down low
teach: both beak fore.down side up > fore again
teacher: both beak fore.down side up > fore > flat up.in side
understand: claw up-in.back temple twist
know: flat up-in.back forehead tap
think: index up-in.back temple circle
forget: flat in.back forehead down0.2 > beak out
remember: index up-in.back temple tap
mean: index up-in.back temple > fore-out
again: l in.back centre > fore-up twist
repeat: index in.back centre wheel
slow: both flat fore.down front > down-back :tilt
fast: turns index fore.in front wheel
good: ring up.in mouth > fore
great: thumb in-up.in front > fore-up :glad
super: thumb in-up.in front > fore-up :glad
bad: flat up.back chin > fore-down fore.down :sad
ok: ring up.fore front > fore0.5 :yes
right: index in.back chest > fore1.5 fore.in
wrong: y up.back chin twist :no
correct: index fore.in high > down1.5
exactly: both pinch fore.in front > in0.5 down
easy: flat in.back chin > fore-out
difficult: both claw fore.down front up0.2 > down1.5 :sad
important: both index up.in side > up1.5
different: both index in-fore.down centre > out1.5
also: both index fore.down side > in1.5
and: spread in.back centre > beak out1.5
or: thumb up.in front twist
but: index up.fore front > out twist
because: index in.back centre > fore-out fore.up
with: both a fore.in side > in1.5
without: both a fore.in centre > flat out1.5 .down
for: index up-in.back temple > fore1.5 fore.down
very: both claw up.in front > out-up
much: both claw fore.up front > out-up0.5
many: both beak fore.up front > spread up0.5 again
little: pinch up.in front tremble
more: flat in.down centre > up | flat in.down low
less: flat in.down centre > down | flat in.up low
all: flat in.down across > out3 | flat in.up low
nothing: both o fore.down front > spread out :no
something: index up.fore front stir
here: index down.back front tap
there: index fore.down high > fore-up0.5
family: both ring up.in centre > out > fore-in
mother: index up-in.back cheek circle
mum: index up-in.back cheek circle
father: u up-in.back forehead tap
dad: u up-in.back forehead tap
parents: u up-in.back forehead > index up-in.back cheek
brother: both index fore.down side > in1.5 up
sister: hook up-in.back cheek > both index fore.down centre
siblings: both index fore.down centre saw
child: flat fore.down side > down
children: both flat fore.down side > out-down again
son: index up.back forehead > flat fore.down side
daughter: index up-in.back cheek > flat fore.down side down
baby: both flat in.up belly shake :glad
grandmother: index up-in.back cheek > bent up.back chin > fore
grandma: index up-in.back cheek > bent up.back chin > fore
grandfather: u up-in.back forehead > bent up.back chin > fore
grandpa: u up-in.back forehead > bent up.back chin > fore
uncle: u up.back chin shake
aunt: o up-in.back cheek shake
cousin: c up-in.back temple twist
woman: pinch up-in.fore ear tap
man: flat in.down forehead > beak fore
girl: hook up-in.back cheek > down
boy: flat in.down forehead tap
person: both flat down.in side > down2
people: turns index up.in front > down again
friend: both fist in.back centre tap
friends: both fist in.back centre stir
partner: both u fore.down side > in1.5
married: pinch down.back centre > down | spread in.down centre
husband: flat in.down forehead > pinch down.back centre | spread in.down centre
wife: pinch up-in.fore ear > pinch down.back centre | spread in.down centre
single: index up.back front circle
neighbour: both flat up.in front > out
eat: beak up-in.back mouth tap
drink: c up-in.in mouth > up-out.in up0.4
food: beak up-in.back mouth tap
breakfast: beak up-in.back mouth > flat in.back low > up2
lunch: beak up-in.back mouth > index up.in high
dinner: beak up-in.back mouth > both flat up.fore high > in-down.down down1.5
hungry: flat in.back belly up0.3 circle :sad
thirsty: index up-in.back neck > down1.5
tasty: flat in.back belly stir :glad
water: w up.in chin tap
coffee: fist in.down centre stir | fist in.up low
tea: pinch down.in centre knock | o in.up low
milk: turns fist fore.in front > down again
juice: i up-in.in mouth > claw fore.down centre twist
beer: fist up-in.in mouth > up
wine: w up-in.in cheek circle
bread: flat in.back centre saw | flat in.back low
butter: u in.down centre > in again | flat in-fore.up centre
cheese: flat in.down centre twist | flat in-fore.up centre
egg: u fore.down centre > out-down | u fore.down centre
meat: pinch in.down centre shake | flat in.back low
fish: flat in-fore.in centre wave
apple: claw up-in.back cheek twist
banana: pinch up.fore centre > down-out again | index up.back low
orange fruit: claw fore.in centre twist
strawberry: beak up.back mouth twist
tomato: index up-in.back mouth > claw fore.down centre twist
potato: hookedV down.back centre knock | fist in.down low
carrot: fist in.back mouth saw
salad: both claw fore.up front > up-in0.5 again
soup: flat in.up low > in-up.up mouth | c in.up low
noodles: i down.in centre > up out circle
rice: beak down.in centre wiggle | flat in.up low
pizza: both claw in.up front > flat in-fore.up chin
cake: claw down.back centre > up | flat in-fore.up low
chocolate: c in.down centre circle | flat in-fore.down low
ice cream: fist up-in.back mouth nod :glad
sugar: pinch up-in.back mouth wiggle
salt: beak down.back front wiggle
fruit: claw up.fore front twist
vegetables: both claw up.fore front twist
restaurant: beak up-in.back mouth > both flat up-in.down-out forehead > out-down
to cook: fist down.back front stir | c in.up low
cook: fist down.back front stir | c in.up low
dog: flat fore.down hip tap
cat: both pinch out.fore cheek > out again
bird: pinch fore.in mouth fore0.8 > beak > pinch
horse: both fist fore.in front knock
cow: y up-in.fore temple by-palm twist
pig: fist up-in.back nose twist
sheep: both hook up.fore high circle
goat: v up.back chin > down again
mouse: i up-in.back nose shake
rabbit: both u up.fore temple up1.3 nod
chicken: pinch fore.in mouth fore0.8 > down.back low down0.5
duck: beak in.down mouth > out0.4 flat again
elephant: c in.down nose > fore-down2 > up1.5 fore.up
lion: both claw up-in.in temple > out-down1.5
tiger: both claw in.back cheek > out again
bear: both claw down.back shoulder > down again
monkey: both claw in-up.back belly > up again
snake: hookedV fore.down front > fore-in > fore-out
frog: hookedV down.back centre > up-fore v | flat in.down low
butterfly: both flat in-up.back centre nod
bee: pinch fore.down high stir
spider: claw fore.down centre wiggle | flat in.down low
giraffe: c up.in side > up2.2
turtle: thumb fore.in centre wiggle | bent fore.down centre
animal: both claw down.fore front > fore again
wolf: c in.back mouth > beak fore1.5
fox: beak in.back mouth > fore1.5 twist
penguin: both flat down-out.back hip up0.3 shake
house: both flat up-in.down-out forehead > out-down1.5 > up.in down1.5
home: both flat up-in.down-out crown > out-down
tree: spread up.back high twist | flat in.down low
forest: spread up.back high in0.3 twist > out0.5 | flat in.down low
flower: beak up.back centre > spread up.back up
garden: beak up.back centre > spread up.back out-up
book: both flat fore.in centre > out0.6 fore.up
ball: both claw up.in front out0.4 > down fore.in
beard: claw up.back chin > beak down1.5
car: turns fist fore.in front > up0.7 again
bus: both fist in-fore.down front stir
train: both u fore.down centre saw
tram: hook up.in high > fore2
bicycle: turns fist fore.in low up0.3 wheel
bike: turns fist fore.in low up0.3 wheel
motorbike: both fist fore.down front twist
plane: love fore.down centre > fore-up2
ship: both flat fore-in.in-up front > fore1.5
street: both flat fore.in front > fore2
telephone: y up-in.in cheek tap
phone: y up-in.in cheek tap
mobile phone: thumb up.back front wiggle
computer: both claw fore.down front wiggle
television: both l up.fore front > out > down
internet: both feeler up-in.in centre twist
table: both flat in-fore.down centre up0.2 > out1.5 > down.in down
chair: both fist fore.down side > down
bed: flat up.in ear by-palm > flat fore.down front > out :tired
door: flat up.fore centre > out-back up.in | flat up.fore centre
window: flat in.back centre > up again | flat in.back low
key: pinch fore.in front twist
lamp: beak down.back high > spread down.back
room: both flat fore.in front > in.back out0
kitchen: fist down.back front stir > both flat fore.in side
bathroom: both fist in.back chest knock
toilet: fist up-in.fore front shake
shower: beak fore.down high > spread down0.4 again
bag: fist down.in hip knock
backpack: both thumb up.back shoulder knock
money: pinch up.back front wiggle
gift: both pinch fore.up centre > fore1.5 :glad
picture: both index up.fore high > out > down2
photo: both smallC up.in eye > hook up.in eye
film: spread up.in centre shake | flat up.in centre
music: turns index up-in.in front wave
pen: pinch fore.down front tremble
paper: flat in.down centre > in again | flat in-fore.up centre
letter mail: a in.back mouth > a down.back centre down | flat in-fore.up low
clothes: both pinch in.back chest > fore again
trousers: both pinch down.back hip > up
shirt: both pinch in.back shoulder > fore again
shoes: both fist fore.down centre tap
hat: both fist up-in.down temple > down0.5
glasses: both smallC up.in eye > out
jacket: both a in.back shoulder > in-down1.5
dress: both flat down.back chest up0.3 > down-out2
to sleep: flat up.in ear by-palm :asleep
sleep: flat up.in ear by-palm :asleep
go: index down.back front > fore-out twist
to go: index down.back front > fore-out twist
walk: turns flat fore.down front > fore again
come: index fore.up front > back1.5 back.up
run: turns fist fore.in front wheel
sit: both u fore.down centre > down
stand: v down.back centre > down0.6 | flat in-fore.up low
see: v up.back eye > fore
look: v up.back eye > fore1.5 fore.down
watch: both v fore.down front > fore
hear: flat up.fore ear tap
speak: beak in.back mouth > out flat again
talk: turns beak up-in.in centre > flat fore again
say: index up-in.back mouth > fore1.5
tell: turns index up.in mouth wheel
read: v fore-in.down centre > down again | flat up.back centre
write: pinch fore-in.down centre > out1.5 | flat in-fore.up centre
work: turns fist in.down front knock
play: turns y in.back front twist :glad
help: thumb up.in centre > up-fore | flat in-fore.up low
want: flat in.back chest > fore1.5 fore.up
would like: flat in.back chest > down :glad
need: both fist in.down centre > down again
can: both a fore.down front > down
cannot: both a fore.down front > down :no
must: index fore.down front > down1.5 :yes
should: index fore.down high nod
may: flat fore.up front > fore :yes
have: flat fore.up front > fist back0.6
have to: index fore.down front > down1.5 :yes
give: flat fore.up front > fore1.5
take: spread fore.down front > fist back1.5
get: spread fore.up front > fist back
buy: flat fore.up front > fore again | flat in-fore.up low
pay: index in.down centre > fore1.5 | flat in-fore.up centre
sell: both pinch fore.up centre > fore1.5
wash: both fist in.back centre stir
clean: flat in.down centre circle | flat in-fore.up low
open: both flat up.fore centre > out1.5 up.in
close: both flat up.in side > in1.5 up.fore
like: flat in.back chest circle :glad
love: both fist in-up.back heart > hold :glad
in love: both love in-up.back heart tremble :glad
hate: both claw in.back chest > fore1.5 spread fore.down :angry
laugh: both l up-in.back cheek > up-out again :glad
smile: both index up-in.back cheek > out-up :glad
cry: both index up-in.back cheek > down again :sad
wait: both flat fore.up front tremble
ask: index up.fore mouth > fore1.5 hook :ask
question: index up.fore high > hook down1.5 :ask
answer: both index up.in mouth > fore1.5 fore.down
show: both flat fore.up side > fore-in
meet: both index up.in side > in1.5
live: both a in.back low > up2
reside: both flat fore.in front > down again
drive: both fist fore.in front shake
fly: both flat out.down side wave
swim: both flat fore.down centre > out-fore1.5 out.down again
dance: v down.back centre wave | flat in-fore.up low :glad
sing: spread up.in mouth > fore-up wave :glad
travel: hookedV fore.down front > fore-up circle
holiday: both flat in.back shoulder tap :glad
invite: flat fore.up side > in1.5 back.up :glad
visit: both v up.back front > fore again
begin: flat in.down centre > index up1.5 | flat in.up low
start: both flat fore.down front > up-fore
stop: flat up.fore front > fore1.5
finished: both spread up.back front > fore-down .fore
search: c up.in eye circle
find: pinch down.back front > up2 :glad
lose: both beak fore.up front > spread down1.5 :sad
try: both index fore.down front > up-fore again
believe: index up-in.back forehead > flat in.down centre | flat in.up centre
hope: both r up.fore side > up :glad
dream: index up-in.back temple > up-out1.5 stir
feel: feeler in.back chest > up
decide: both ring fore.in front > down1.5
happen: both index fore.up front > fore.down
change: both a fore.in centre twist
put: beak fore.down front > fore-down
carry: both flat fore.up side > in0.7 again
cut: v in.back centre > u in again
throw: fist up.fore high > spread fore1.5
exercise: both fist up.in shoulder > up1.5 again
sport: both fist up.in shoulder > up1.5 again
football: fist fore.in low > fore-up again | flat in.down low
party: both y up.in high shake :glad
celebrate: both index up.in high stir :glad
birthday: flat in.back chest > fore-up :glad
congratulations: both fist up.in centre shake :glad
big: both flat fore.in centre > out2
small: both flat fore.in side > in1.2
tall: flat in.down front > up2.5
long: pinch in.back centre > out2.5 | pinch in.back centre
short: both index up.in side > in
new: flat up.back chin > fore-up bent
old: fist up-in.back chin > down1.5
young: both bent up.back shoulder > up again
hot: claw up.back mouth > fore-down .fore
warm: beak up.back mouth > spread up-fore
cold: both fist up.in shoulder tremble
beautiful: spread up.back cheek > beak out :glad
ugly: hook in.down nose > out1.5 :angry
nice: flat up-in.back cheek > down :glad
expensive: flat in.down low > up2 shake :wow
cheap: flat in.down front > down1.5
empty: flat in.down centre > out shake | o in.up low
loud: both claw up.fore ear > out :angry
quiet: index up.in mouth by-tips hold
sick: flat in.back forehead tap :sad
ill: flat in.back forehead tap :sad
healthy: both fist in.back shoulder > fore
happy: both flat in.back chest > up-fore again :glad
sad: spread up.back nose > down2 :sad
tired: both bent in.back shoulder > down :tired
angry: claw in.back belly > up2 :angry
afraid: both spread in.back chest tremble :sad
bored: index up.back chin nod :tired
excited: turns feeler in.back chest > up again :glad
proud: thumb in.back chest > up1.5
surprised: both pinch up-in.in temple > l out0.6 :wow
nervous: both spread fore.down front tremble :sad
jealous: hook up-in.back mouth twist :angry
stressed: both fist in.back centre twist :angry
relaxed: both flat fore.down chest > down1.5 :glad
strong: both fist up.back shoulder nod
weak: spread down.back centre > bent down0.5 | flat in-fore.up low :tired
heavy: both flat fore.up front > down1.2
light weight: both spread fore.up front > up again
clever: index up-in.back forehead > up-out
dirty: spread in.back chin wiggle :angry
dark: both flat up.back high > in1.5 in.back
bright: both beak up.fore centre > spread up-out1.5
funny: hook up-in.back nose > down again :glad
wet: both beak fore.up front > spread out-down0.5 again
dry: flat in.down mouth > out beak
strange: c up.in eye twist
interesting: both pinch in.back chest > fore-up1.5 :wow
boring: index up.back chin nod :tired
colour: spread up.back chin wiggle
red: index up.back mouth > down again
blue: flat up.fore front > out1.5 b
green: flat in.down centre > out1.5 wiggle
yellow: l up.in front twist
black: index in.down forehead > out
white: spread in.back chest > beak fore1.5
brown: b up-in.in cheek > down1.5
orange: claw fore.in centre twist
pink: pinch up-in.back cheek > down again
purple: v up.in front shake
grey: both spread in.back centre saw
gold: l up-in.in ear twist
silver: i up.fore ear twist
today: both index down.back front > down0.6
tomorrow: thumb up-in.fore cheek > fore1.5
yesterday: thumb up-in.back cheek > back-out up-back.out
now: both flat fore.down front > down
later: index up.fore front > fore1.5 fore.down
soon: pinch up.in front > fore
early: flat in.down centre > back-up | flat in.down low
late: index in.down centre up0.2 > fore-down1.5 | fist in.down centre
always: index fore.up front wheel
never: flat up.in high > down-out2 :no
often: flat in.down centre > fore again | flat in.up low
sometimes: index up.in front > out > out
day: index up.in side > in2
week: flat in.back centre > out2 | spread in.back centre
weekend: flat in.back centre > out2 down.in | spread in.back centre
month: index up.in centre up0.5 > down1.5 | index up.in centre
year: index up.back centre wheel | fist in.back low
hour: index in.down centre circle | flat up.in centre
minute: index up.fore centre > out0.4 nod | flat up.in centre
time: index in.down centre tap | fist in.down centre
morning: flat in.back low > up2 in-up.back
noon: index up.in high hold
afternoon: index up.in high > fore-down1.5 fore.down
evening: both flat up.fore high > in-down.down down1.5
night: both flat up.back side > in1.5 down in-down.back
monday: m down.back front circle
tuesday: d up.fore front circle
wednesday: flat up.in nose > down2
thursday: thumb up.in front circle
friday: ring up.fore front circle
saturday: fist up.fore front circle
sunday: both flat up.in centre > fore0.4 again
january: i up.fore front > down
summer: flat in.down forehead down0.3 > out0.8 shake
winter: both fist up.in shoulder tremble :sad
spring: beak up.back low > spread up1.5 | c in.up low
autumn: spread up.back high > in-down2 down wave
weather: both spread fore.down high up1.2 stir
rain: both spread down.back high > down1.5 again
snow: both spread down.back high wiggle > down1.5 wiggle
sun: beak down.back high > spread down.back out0.4
wind: both flat up.in high wave
cloud: both claw fore.down high up1.2 circle
storm: both spread up.in high wave :angry
school: both flat in.down centre tap
city: both flat up-in.in centre > out again
village: both flat up-in.in centre tap
country: flat in.down low stir
germany: index up.fore forehead > up0.6
german: index up.fore forehead tap
world: both claw fore.in centre > fore wheel
europe: e up.fore high circle
hospital: u in.back shoulder > down > in
doctor: u in.down centre tap | flat in.up centre
police: c in.back heart tap
church: both flat up-in.in crown tap
station: flat in-fore.down centre > fore2 | flat in-fore.down low
airport: love fore.down centre > fore-up > flat in.down low
shop: both beak fore.down front > fore0.5 again
supermarket: both fist fore.down front > fore1.5
university: u up-in.back temple circle
course: c up.fore high > down
office: both claw fore.down low wiggle
job: turns fist in.down front knock
boss: thumb up.in high > up
nurse: u in.back forehead down0.2 > out
firefighter: both fist fore.in front > fore1.5 stir
baker: flat in.back centre saw > both flat fore.up centre
student: flat in.back forehead > beak fore-out
lawyer: l up.fore front > down2
eye: index up.back eye tap
nose: index up.back nose tap
mouth: index up.back mouth circle
head: flat in.down crown tap
hair: pinch up-in.back temple > down again
hand: flat in.down centre > in | flat in.down centre
heart: both pinch up-in.in heart > down
tooth: hook up.back mouth tap
teeth: index up.back mouth > out > in
belly: flat in.back belly tap
back: flat back.up shoulder tap
arm: flat in.back across > down-out1.5
leg: flat down.back hip up0.2 tap
foot: flat fore.down hip > fore-down
face: index up.back forehead circle
body: both flat in.back chest > down1.7
pain: both index in.back centre twist :sad
medicine: pinch up-in.back mouth tap
sex: both y in.back centre tap
life: both a in.back low > up2
luck: both ring up.in chest > out-up :glad
problem: both hookedV in.back centre twist :sad
idea: index up-in.back temple > up1.2 :wow
number: turns pinch up.in front twist
word: smallC up.in mouth > fore
sentence: both pinch in.back centre > out2
story: turns ring in.back centre wheel
game: turns y in.back front twist :glad
language: both l in.fore centre > out2
english: fist in.back centre shake | fist in.down low
culture: both c up.in temple > out-down
attention: index up.in high > fore1.5
careful: both v fore.down side > fore
dangerous: a in.up centre > up again | fist in.back centre
place: both l fore.down centre > out > back
left: l fore.in centre > in2
straight on: flat fore.in centre > fore2
up: index up.fore front > up1.5
down: index down.back front > down1.5
inside: beak down.back centre > down | o in.up low
outside: beak down.back centre > up-out1.5 | o in.up low
first: thumb up.in front > up twist
last: i in.back centre > down2 | i in.back low
next: flat in.back centre > fore1.5 up | flat in.back centre
half: flat in.back centre > down | index in.back centre
together: both a fore.in side > in1.5 stir
alone: index up.back centre > down2
letter: i up.fore raised > e > w
fingerspell: spread up.fore raised wiggle
too: both index fore.down side > in1.5
at home: both flat up-in.down-out crown > fore.down front down
flat: both flat up-in.in centre > both flat fore.in side
bedroom: flat up.in ear by-palm > fore.in side :tired
living room: both a in.back low > up > both flat fore.in side
allowed: both flat fore.up front > fore :yes
forbidden: index up.fore high > in-down1.5 :no
sofa: both fist fore.down side > in-down > out
plate: both smallC fore.in side > in0.5
cup: smallC fore.in front > up-in0.8
glass: c fore.in front > up1.5 | flat in-fore.up low
knife: u in.down centre saw | u in-fore.back centre
fork: w down.back centre > up-in1.5 again | flat in-fore.up low
spoon: u in.up low > up-in1.5 again
on: flat in.down centre > down0.7 | flat in.down low
under: flat in.down low > in0.5 | flat in.down centre
next to: flat fore.in centre > out1.5 | flat fore.in centre
behind: flat in.back centre > back0.5 up-back.back | flat in.back centre down
shelf: both flat fore.down high > down1.2 > down1.2
carpet: both flat fore.down centre > out-fore1.5 > down0.3
pear: claw up.back front > beak up0.8 twist
lemon: fist fore.in centre twist | claw in.up low
onion: index up-in.back cheek > down again | fist in.up low :sad
delicious: ring up.in mouth > fore-up :glad
cycle: turns fist fore.down low up0.4 wheel
win: fist up.fore front > up2 :glad
team: both c up.in centre > fore stir
climb: turns claw up.fore front > up1.5 again
ride (a horse): both fist fore.in front > up0.6 again :glad
ski: both fist fore.in side > down-back1.5
tennis: fist up.in high > fore-in2 in.up
pupil: flat in.back forehead > hook in.back centre
homework: flat up-in.down forehead > pinch fore.down centre > out | flat in-fore.up centre
scissors: v in.back front > u > v > u
maths: turns v in.back centre > out again
art: i in.back centre up > down1.5 wave | flat up.in centre
biology: b up.fore front circle | flat in.down low
paint: u in.back front > up2 again
explain: turns flat fore.up centre wheel
break: both flat in.down centre > in0.2 > down1.2 bent
meeting: both beak up.in side > in1.2 again
appointment: fist in.down centre > down0.5 | flat in.down low
earn: claw in.down centre > back fist again | flat in-fore.up low
cost: hook in.down centre > down | flat in-fore.up low
euro: e up.in front > c > out
shoe: flat fore.down low > c back0.6 | flat fore.down low
t-shirt: both flat in.back shoulder > out-down0.7
till: index fore.down front knock | flat in.up low
card: both l fore.in centre > out1.2
receipt: pinch up.in centre > up1.2 tremble
ticket: hookedV fore.down centre > down | flat in-fore.up centre
arrive: flat fore.in front > fore-down1.5 | flat in.back low
near: both bent in.back side > in1
far: index up.fore front > fore-up2
hotel: u in.back raised > in-down shake
suitcase: fist down.in hip > up > down
stay overnight: flat up.in ear by-palm > fore-down fore.down :tired
curls: both index up-in.back temple stir
slim: both i up.in centre up0.8 > down2
wear: both c in.back chest > down1.2
scarf: both fist in.back collar > out > down
skirt: both flat down.back belly up > out-down
austria: both hookedV in.back chest > in0.2
switzerland: c in.back chest > index down > in
poland: flat up-in.back nose > index out
denmark: three in.back chest wave > out
netherlands: both beak up-in.in temple > out-down0.7 spread
france: spread in.back shoulder > ring up-out .fore
italy: smallC up.fore front up0.3 > in-down1.5 > pinch
spain: index in.back shoulder > twist
turkey: smallC up-in.in forehead hold
greece: both u in.down centre > in0.3 again
russia: index in.back chin > out1.3
canada: fist in.back shoulder tap
china: index in.back heart > out > down1.5
from where: index fore.down front > back1.5 back.down :what
sea: both flat fore.down centre > out1.5 wave
mountain: both flat up-in.down side up > up-in1.5
berlin: b up-in.fore forehead tap
hamburg: both claw in.down centre > up0.3 twist
munich: i up.back cheek circle
cologne: both index up.in centre > up2
leipzig: l up.fore raised shake
north: index up.fore front up > up2
south: index down.back front up0.3 > down1.2 again
east: flat up.in front > out2
west: flat up.in front > in2
be glad: both flat up-in.back belly > up again :glad
hobby: thumb in.back chest circle :glad
fire brigade: both fist fore.down front > fore1.5 shake
gardener: both fist down.in front > down again
hairdresser: v up-in.in temple > u > v > u
carpenter: both fist in.down centre > fore-out1.5 again
profession: b in.back centre tap | b in.back centre
study: u up-in.back forehead > fore circle
apprenticeship: l in.back forehead > fore-down1.5
become: both flat fore.in centre > flat fore.up up
hearing aid: hook up-in.fore ear tap
moustache: pinch up-in.back nose > out > in
freckles: claw up-in.back cheek > out0.5 > in
bald: flat in.down crown > out-down0.7 again
crown: both claw up-in.down temple up > down0.6
king: claw in.down crown down0.3 > down0.2 hold
ring: pinch in.down centre > in again | spread in.down centre
necklace: both index in.back collar > down-in
earring: pinch up-in.fore ear nod
wristwatch: smallC down.back centre tap | fist in.down low
tattoo: i in.back across tremble
similar: both index fore.down front shake
elegant: both pinch in.back collar > out-up0.5 :glad
beach: flat fore.down low > in1.5 wave | flat in.down low
island: index down.back centre stir | fist in.down low
lie: u in.up centre > out | flat in-fore.up low
pack: turns flat down.back centre > up again
sunglasses: both smallC up-in.in eye > down0.3 :wow
towel: both fist in.back shoulder > out > in
camera: both smallC up-in.in eye > hook :wow
tent: both v up-in.in front up > out-down1.5
plan: flat in.back centre > down again | flat up.back centre
pasta: w down.back centre > up2 twist
olive: pinch up-in.back mouth > out twist
rome: r up.fore raised > flat down
venice: fist in.down side > back-down1.5 again | fist in.back centre
boat: both flat fore-in.up centre > fore1.5 wave
menu: both flat up.in centre > out1.2 up.back
order: index up-in.back mouth > fore-down1.5 | flat in-fore.up centre
spicy: spread up.back mouth shake :wow
bill: flat in-fore.up centre > fore1.5
enjoy your meal: ring up.in mouth > both flat fore.up front fore :glad
hike: both fist fore.in front > fore0.8 again
lake: index down.back low up0.6 stir | c fore.in low
high: flat fore.down front > up2.5
paris: both u up-in.in front > up-in2
croissant: both pinch in.back centre > out-down1.2
baguette: both c fore.in centre > out2
history: flat up.back shoulder > back-up wave
famous: both index up-in.back mouth > out-up1.5 :wow
fight (for something): turns fist up.in front > fore again :angry
exam: both index up.fore high > hook down1.5 again
pass (an exam): thumb in.up low > up2 :glad
library: both flat fore.in centre > fore.up > up1.5
certificate: both l up.in centre > out > down
market: both flat fore.up side > in > out-fore :glad
fresh: flat in.back mouth > out twist :glad
kilo: both flat fore.up front > down > up
honey: u down.back centre circle | c in.up low
mushroom: claw fore.down centre > down0.5 | index up.back low
nut: fist in.back centre twist | fist in.back centre
pumpkin: both claw fore.in centre > out > down-in
basket: both fist fore.in low > up-in1.2
cherry: both pinch up.in ear > down0.5 :glad
grapes: claw down.back centre > down0.6 twist | index up.back centre
rarely: index up.fore front > out1.8 :tilt
every day: index up.in side > in > in :yes
then: index in.down front > out1.5
already: spread up.back front > fore .fore nod
not yet: flat fore.down side shake :no
too late: index in.down centre up0.6 > fore-down2 | fist in.down centre :sad
eyebrow: index in.back forehead > out
smell: flat up.back nose > up tap
taste: feeler up-in.back mouth tap
serious: flat up.back forehead > down2
wink: pinch up-in.back eye > smallC > pinch
doubt: flat fore.down front twist :what
embarrassed: both flat up.back cheek > up0.5 :tilt
better: ring up.in mouth > thumb up0.4 fore
hug: both flat in-up.back heart tremble :glad
comfort: flat in.back across > down again :glad
trust: both spread in.back front > fist in0.5 :yes
miss (someone): flat in.back heart > claw fore1.5 fore.up :sad
pregnant: both flat in.back belly > fore1.2
birth: both flat down.back belly up0.8 > fore-down fore.up
twins: v up.fore front > down0.8 shake
baby bottle: thumb in-up.in mouth > up0.4 shake
breastfeed: bent in.back heart by-palm tap | flat in.up low
nappy: both hookedV down.back hip > in0.7
bathe: both flat in.back chest stir
get dressed: both fist in.back chest > up > out-down
teddy bear: both claw in-up.back heart nod :glad
full moon: both c up.in high hold
toy: both y fore.down front twist :glad
pram: both fist fore.down low > fore1.2 again
dummy: pinch in.back mouth > in0.2 again
crawl: turns claw fore.down low up0.2 > fore again
have fun: both flat in.back chest circle :glad
get well soon: flat in.back forehead > thumb up.in front fore :glad
letter sch: spread up.fore raised hold
letter eszett: s up.fore raised up0.6 > down
thirty: three up.back beside crook
fifty: spread up.back beside crook
sixty: thumb fore.in beside crook | spread up.back beside crook
seventy: two up.back beside crook | spread up.back beside crook
eighty: three up.back beside crook | spread up.back beside crook
ninety: four up.back beside crook | spread up.back beside crook
hundred: index up.fore raised in0.5 up0.3 > down1.2
thousand: index in.down centre up1.6 > fore-down0.7 | flat in-fore.up centre up1.2
relatives: both ring up.in centre stir
grandchild: flat fore.down side > down > fore-down
niece: n up-in.back cheek shake
nephew: n up-in.back temple shake
mother-in-law: index up-in.back cheek > flat out1.5
father-in-law: u up-in.back forehead > flat out1.5
wedding: pinch in.down centre > in0.5 | spread in.down centre :glad
divorced: both fist in.back centre > out2 spread
bread roll: flat in.down centre > fore0.5 | claw in.up low
sausage: both c fore.in centre > fist out > c out
chips: pinch down.back front > up-in1.5 pinch up-in.back again
cucumber: fist in.back centre > out2 | fist in.back centre
pepper (vegetable): claw down.back centre > up0.5 twist | claw in.up low
garlic: pinch up-in.back nose > out shake :tilt
pineapple: both claw fore.in centre > up0.8 > spread up.in up0.8
sweet: index up-in.back cheek twist :glad
sour: claw up-in.back cheek > fist :angry
vegetarian: v up.fore raised > both claw fore.up front
vegan: v up.fore raised circle
lemonade: index up-in.back neck > o up tremble
cocoa: fist in.down centre stir | c in.up low :glad
bottle: c fore.in centre > up1.5 o | flat in-fore.up low
bake: both flat fore.up low > fore1.5
pot: both fist fore.in low > up0.7
pan: fist fore.down front shake | flat in.down low
bowl: both claw in.up low > out-up
oven: flat up.fore low up0.3 > fore-down fore.up
fridge: fist fore.in front > out-back1.5 :wow
dishwasher: index up.in centre stir | flat in.down low
stairs: turns flat fore.down low > up-fore again
roof: both flat up-in.down-out crown > out-down1.5
cellar: index down.back centre up1.2 > down1.8 | flat in.down centre
balcony: both flat fore.in side > fore > in in.back
mirror: flat up.back high twist
wardrobe: both fist in.back centre > out1.8 up.in
flashing doorbell: index fore.down front > beak up.fore high > spread > beak > spread
rent: hook in.down centre > back again | flat in-fore.up centre
move house: both c fore.in centre > out-fore2
rubbish: beak down.back front up > spread fore-down1.5
hamster: both claw up-in.back cheek wiggle :blow
hedgehog: spread up.back centre > fore wiggle | fist in.down low
squirrel: both hook up.back chin > down again
deer: both spread up-out.fore high > up0.6
owl: both o up-in.in eye > out0.2 :wow
snail: hookedV fore.down centre > fore1.2 | fist in.down low
crocodile: both claw fore.in centre > out-up > in-down
dolphin: flat fore.down centre > up-fore > down-fore
whale: y fore.down centre > down > up-fore1.5
disappointed: index up.back chin > down2 :sad
lonely: index up.fore front circle :sad
curious: pinch up-in.back neck shake :wow
shy: flat up-in.back cheek twist :tilt
satisfied: flat in.back chest > down1.3 :glad
grateful: both flat up.back chin > fore-down :glad
worry: turns flat up.in forehead circle :sad
bring: both flat fore.up side > in1.5
brush teeth: index in.back mouth saw
cochlear implant: smallC up-in.back ear tap
facial expression: turns flat up.in cheek > up again
read lips: v up-in.back mouth > out > in
subtitles: both pinch in.back low > out1.6
deaf club: index up-in.fore ear > both c up.in centre fore
community: both spread up.in side > in-fore1.2 beak
accessible: both flat in.down centre > out2 :yes
poetry in sign language: turns spread up-in.in front wheel > ring up-out1.5
theatre: turns y up.in high circle
applaud: both spread up.fore high twist :glad
hard: fist in.back centre knock | fist in.down low
soft: both beak fore.up front > down0.6 again
thick: both claw fore.in centre > out1.5 :blow
thin: i up.back front up0.6 > down2
colourful: turns spread up.back front wiggle
jumper: both fist in.back chest > down1.5
coat: both a in.back collar > down2.2
jeans: both flat down.back hip up0.7 saw
sock: flat fore.down low > fist up-back | flat fore.down low
boots: both fist fore.in low > up-back1.3
gloves: flat in.down centre > out1.3 again | spread in.down centre
cap: fist in.down forehead > down0.3
belt: both u in.back belly > in0.9
tie: u in.back collar > down2
pyjamas: flat up.in ear by-palm > in.back chest > down :tired
neck: flat in.back neck tap
shoulder: flat in.back shoulder tap
chest: flat in.back chest > out > in
elbow: index in.down across > down-out1.5 tap | fist in-up.back chest
finger: index in.down centre tap | spread up.back centre
knee: claw down.back hip up0.5 circle
tongue: index up-in.back mouth nod
bone: both hookedV in-up.back heart > out0.3 in
operate: thumb down.back belly > out1.5
examine: c up-in.in eye > index fore-down1.5 stir
injection: thumb in.back shoulder > l in0.3
blood: index up.back mouth > spread down2 wiggle
plaster: u in.down centre > in0.7 | fist in.down low
cough: fist in.back collar tap :tired
headache: both index up-in.in forehead twist :sad
stomach ache: both index in.back belly twist :sad
allergy: claw in.back across > out again :angry
health insurance: flat in.back forehead > both flat in-fore.up low fore
emergency: both fist up.fore high shake :wow
accident: both fist in.back side > in1.5 spread :wow
ambulance: claw up.fore high twist :wow
fire: both spread up.back low > up wiggle
danger: fist in.up low > up1.5 again | flat in.down centre
injured: index in.back centre > out twist | flat in.down low :sad
unconscious: both flat up.back high > down1.5 :asleep
emergency exit: v down.back centre > fore-out1.5 wiggle | flat up.in centre
call: y up-in.in cheek > fore1.2
date: index in.down centre up0.6 > down > down | flat up.in centre
february: both claw up.in temple wave :glad
march: m down.back front > out
april: hook up-in.back nose > out1.5 :glad
june: index up.fore front > out > down
july: l up.fore front > in > down0.8
august: a up.in front > in
september: both claw fore.up front > down-in :glad
october: o up.in front > out > down
november: n down.back front > in
december: both fist up.back shoulder > v down
thunderstorm: index up.fore high > in-down > out-down > in-down :wow
fog: both spread up.fore high > in0.5 > out :tilt
rainbow: four up.fore far up2 > up-out > down-out
umbrella: fist in.back centre > up1.5 | fist in.back centre
plant: beak up.back centre > up spread | o fore.in low
leaf: flat fore.down centre wave | index up.back centre
grass: spread up.back low in0.3 > out1.5 wiggle
rose: beak up-in.back nose > out :glad
river: both flat fore.in centre > fore-out1.5 wave
stone: fist in.down centre knock | fist in.down low
star: both index up.fore high down0.3 > up again
sky: flat up.back high in0.4 > out-up0.8 > out-down0.8
class: both c up.in centre > out-fore > in
blackboard: both l up.fore high > out0.5 > down1.2
glue: thumb down.back centre > out1.5 | flat in-fore.up low
ruler: index in.down low > out1.7 | flat in.down low
calculate: turns w in.back centre > out again
school holidays: both flat in.back shoulder > out-up :glad
nursery school: flat fore.down side > down > both flat in.down centre tap
company: ring up.fore front > out > out0.7
factory: both fist in.back centre wheel
application: both flat fore.up centre > fore1.7
contract: fist in.back centre > pinch in.down wave | flat in-fore.up centre
unemployed: both fist in.down front > spread fore.up out :sad
pension: flat up.in front > back1.5 up.back
engineer: both l fore.down centre twist
ladder: both fist up.fore centre > up > up
hammer: fist fore.in front > fore-down1.5 again
nail: fist fore.in centre knock | pinch in.back low
saw: fist fore.in centre saw | flat in.down low
screw: index fore.down centre twist | fist in.back centre
screwdriver: fist fore.down front twist
paintbrush: flat down.back front > up bent > down flat
build: turns flat in.down centre > up again
repair: turns pinch fore.down centre twist
broken: both fist in.back centre > out-down a twist
cinema: spread up.fore high shake | flat up.in high
take photos: both smallC up-in.in eye > hook
chess: pinch down.back front > up-fore > down
board game: pinch down.back front > fore0.5 > fore0.5 > fore0.5
fishing: both fist fore.in centre > up-back1.2
sew: pinch in.back centre > up-out1.5 again | flat in-fore.up low
knit: both index in-fore.down centre twist
basketball: spread up.fore high > fore-up bent
volleyball: both spread up.fore high > up0.7 again
table tennis: c fore.down front shake
box: turns fist in.back chest > fore1.2 again
skate: turns flat fore.in low > out-fore again
surf: v down.back centre > fore0.6 wave | flat fore.down low
sail: flat up.in centre > fore1.5 wave | flat in-fore.up low
medal: pinch in.back collar > down1.3 o
world games for deaf athletes: both ring fore.in centre > in0.3 > out0.3
guitar: pinch down.back belly > up0.4 again | claw up.back side
piano: both spread fore.down low > out wiggle
drum: turns fist fore.down low > up again
violin: pinch in.down front saw | claw up.back shoulder
trumpet: spread fore.in mouth fore1.2 wiggle | fist in.back chin
concert: turns spread up.in high wave
rhythm: flat fore.down front nod
song in sign language: turns spread up-in.in high wave :glad
passport: both l up.back centre > fist in.down down
map: both flat fore.in centre > out1.3 fore.up > fore
underground: flat fore.down centre > fore1.5 down | flat in.down centre
taxi: t up.fore raised > fist fore.in front shake
motorcycle: both fist fore.down front nod
traffic lights: beak up.fore high > spread > down0.7 beak > spread
traffic jam: both flat fore.down centre > fore0.5 > back0.3
get on: v down.back centre > up > in-down | flat in-fore.up low
get off: v down.back centre > out-up > down | flat in-fore.up low
england: index in.back chin > in > out
portugal: pinch up-in.back nose > down1.5
sweden: bent in.down centre > up0.5 beak | fist in.down low
norway: n in.down front > up > out > down
belgium: b up.in chin > fore
czech republic: both fist in.back chest > fore-out
ukraine: index up-in.back cheek > down wave
syria: both v up.in high tap
usa: both spread in.back centre stir
brazil: b up.fore raised > down1.5 wave
japan: both l in.back centre > out pinch
india: thumb up-in.back forehead twist
africa: spread up.fore high > out0.7 > in-down1.5 beak
candle: spread up.back centre wiggle | index up.back low
balloon: both claw up.in chin > out-fore :blow
guest: flat fore.up side > in1.5 :glad
wish: both flat up.back chin > up-fore beak
christmas: both pinch up.in high > out-down > out-down
merry christmas: ring up.in mouth > both pinch up.in high out-down :glad
christmas tree: both flat up-in.down crown > out-down1.3 > in0.4 > out-down
father christmas: c up.back chin > down2
angel: both flat up-out.fore shoulder wave
biscuits: claw in.down centre twist | flat in-fore.up low :glad
snowman: both claw fore.in low > up0.8 > up0.8
new year's eve: both beak up.fore front > up2 spread :wow
easter: both u up.fore temple up nod :glad
doll: hook in.back nose > down1.3 nod
playground: both y fore.down front twist > flat out2
swing: hookedV down.back centre > fore-up > back-down > fore-up | u in.down centre
slide: u fore.down high > fore-down2
grow: beak up.back low > up2.5 flat
of course: flat fore.up front > out :yes
what a pity: fist in.back front > in-down :sad
it does not matter: both bent up.back front shake :tilt
laptop: both flat in.down centre > up-back.back up | flat in.up low
message: pinch up-in.back mouth > beak fore1.5
e-mail: e up.fore front > index fore1.5
send: beak fore.down front > spread fore2
video call: both c up.in side > fore shake
password: index in.back mouth > thumb twist
battery: smallC up.back front > up1.3
charge: u in.down centre > in0.7 | c fore.in centre
turquoise: t up.fore front > out1.5
striped: four in.back chest > out > in
dotted: pinch in.back chest tap > down
checked: four in.back chest > down > in > out
flowered: beak in.back chest > spread > beak > spread
plain: flat in.back chest > down2
physics: both hookedV in.back centre > in0.2 again
chemistry: turns thumb down.in front > up again
geography: both claw fore.in centre twist
colleague: both fist in.down side > in > out
sign: turns index up-in.in front wheel
same: both v fore.down side > in1.5
cook (person): fist down.back front stir > flat up.in side down | c in.up low
clean (not dirty): flat in.down centre > out2 | flat in-fore.up low
look (appear): u up-in.back cheek circle
light: beak up.fore high > spread
light (colour): both beak down.back high > spread wiggle
clock: c up.fore high twist
free time: both a in.back chest > spread fore-up :glad
ear: index up-in.fore ear tap
environment: index up.back centre stir | flat in.down low
know (a person): u up-in.back temple > fore0.7 again
full (after eating): flat in.down belly > up2 :blow
full: flat in.down low > up1.5 | c in.up low
right (entitlement): flat fore.in centre > fore-down | flat in-fore.up low
do: turns fist fore.down front > out again
sand: pinch down.back front wiggle > out0.8 wiggle | flat in.down low
fever: flat up-in.back forehead > thumb up-out :tired
cold (illness): pinch up-in.back nose > down again :tired
forty: four up.back beside crook
hard of hearing: u up-in.back ear > fore-down0.6 again
1: thumb fore.in beside hold
2: two up.back beside hold
3: three up.back beside hold
4: four up.back beside hold
5: spread up.back beside hold
6: thumb fore.in beside hold | spread up.back beside
7: two up.back beside hold | spread up.back beside
8: three up.back beside hold | spread up.back beside
9: four up.back beside hold | spread up.back beside
10: both spread up.back beside hold
eleven: index up.back beside nod
twelve: two up.back beside twist
thirteen: three up.back beside knock
fourteen: four up.back beside knock
fifteen: spread up.back beside knock
sixteen: thumb fore.in beside knock | spread up.back beside
seventeen: two up.back beside knock | spread up.back beside
eighteen: three up.back beside knock | spread up.back beside
nineteen: four up.back beside knock | spread up.back beside
twenty: two up.back beside crook
letter a: a up.fore raised hold
letter b: b up.fore raised hold
letter c: c up.in raised hold
letter d: d up.in raised hold
letter e: e up.fore raised hold
letter f: ring up.fore raised hold
letter g: two in.back raised in0.3 hold
letter h: u in.back raised in0.3 hold
letter i: i up.fore raised hold
letter j: i up.fore raised up0.5 > down > in0.8 i up.back
letter k: k up.in raised hold
letter l: l up.fore raised hold
letter m: m fore-down.back-down raised up0.4 hold
letter n: n fore-down.back-down raised up0.4 hold
letter o: o up.in raised hold
letter p: k in.down-back raised in0.3 hold
letter q: two down.back raised down0.3 hold
letter r: r up.fore raised hold
letter s: s up.fore raised hold
letter t: t up.in raised hold
letter u: u up.fore raised hold
letter v: v up.fore raised hold
letter w: w up.fore raised hold
letter x: x up.in raised hold
letter y: y up.fore raised hold
letter z: index up.fore raised in0.8 > out0.8 > in-down0.8 > out0.8
letter ä: a up.fore raised up0.6 > down
letter ö: o up.in raised up0.6 > down
letter ü: u up.fore raised up0.6 > down
`;

/** @type {Map<string, string>} */
export const signs = new Map(
  text
    .trim()
    .split('\n')
    .map((line) => /** @type {[string, string]} */ (line.split(': '))),
);
