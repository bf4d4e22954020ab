/**
 * The parts of a sentence: who does or wishes what, to whom, with what. A word that no example holds is known by its
 * part, and so are the everyday things that make a grave word harmless.
 */
const PARTS = {
  // Who
  kin: `
    husband hubby wife partner boyfriend girlfriend fiance ex spouse dad daddy father papa mum mom mam mummy mommy mother
    parents stepdad stepfather stepmum stepmom stepmother uncle aunt auntie grandpa grandad granddad grandfather grandma
    gran granny nan nana grandmother brother brothers stepbrother sister sisters stepsister son sons stepson daughter
    daughters cousin nephew niece grandson granddaughter family`,
  child: 'baby child children kid kids toddler newborn little son daughter boy girl infant',
  other: `
    boss manager supervisor colleague colleagues coworker teacher tutor coach trainer neighbour neighbours neighbor landlord
    roommate flatmate housemate carer caretaker nurse nurses helper priest pastor stranger man men woman women guy guys lad
    lads people somebody someone classmates bully bullies friend friends mate mates`,
  he: 'he she they him her them his',
  me: 'me us',
  nobody: 'nobody none noone who anybody',
  everybody: 'everybody everyone others world people',
  pet: 'dog dogs cat cats puppy kitten horse rabbit hamster pet pets',

  // What is done
  die: 'die dies died dying dead death deaths suicide suicidal deadly fatal lethal corpse',
  kill: `
    kill kills killed killing murder murders murdered murdering strangle strangled strangling poison poisoned poisoning
    suffocate suffocating smother smothering drown drowned drowning hang hanging hanged shoot shoots shooting shot stab
    stabs stabbed stabbing behead execute slaughter slit`,
  hit: `
    hit hits hitting beat beats beating beaten slap slaps slapped slapping punch punches punched punching kick kicks kicked
    kicking choke chokes choked choking whip whips whipped smack smacks smacked spank spanks batter battered thrash belts
    headbutt bash bashed attack attacks attacked attacking assault assaulted whack whacked thump thumped`,
  handle: `
    push pushes pushed pushing shove shoves shoved grab grabs grabbed grabbing drag drags dragged dragging pin pinned hold
    holds held squeeze squeezed shake shakes shook shaking throw throws threw throwing pull pulls pulled twist twisted spit
    spits spat bite bites bit pinch pinches`,
  hurt: 'hurt hurts hurting harm harms harmed harming injure injured injuring wound wounded',
  cut: `
    cut cuts cutting burn burns burned burnt burning scratch scratches scratched scratching carve carved slash slashed slice
    bleed bleeds bleeding bled scar scars wound wounds bruise bruises bruised`,
  sex: `
    rape raped rapes raping rapist molest molested grope groped gropes sex sexual sexually naked nude nudes undress
    undressed porn abuse abused abuses abusive breasts pants skirt condom private virgin prostitute pimp`,
  touch:
    'touch touches touched touching kiss kisses kissed rub rubbed stroke stroked massage massages fondle',
  force:
    'force forces forced forcing make makes made must obey allow allows allowed permission let lets forbid forbids',
  lock: 'lock locks locked locking trap trapped tie ties tied cage prisoner captive basement cellar hostage kidnapped',
  threaten: `
    threaten threatens threatened threatening threat threats blackmail blackmails blackmailed warn warned swore promised
    revenge violent violence aggressive dangerous rage furious`,
  follow:
    'follow follows followed following stalk stalks stalking stalked stalker track tracks tracker spy spies watches',
  control:
    'control controls controlled controlling check checks checked monitors decides decide passport wages passwords',
  smash:
    'smash smashes smashed smashing break breaks broke broken breaking destroy destroys destroyed kicked slam slammed',
  leap: 'jump jumps jumped jumping leap leaped step steps stepped fall falls fell falling drive drove crash crashed swerve',
  flee: 'hide hides hid hiding hidden escape escaped run ran flee fled shelter refuge',

  // What is wished or felt
  wish: 'want wants wanted wanting wish wishes wished hope hopes hoping hoped long longing crave craving pray prays dream',
  intend: 'will would going plan planning planned decided might could ready about tonight date',
  think: `
    think thinks thinking thought thoughts imagine imagining wonder wondering consider considering fantasise urge urges
    tempted googled searching`,
  live: 'live lives living life alive exist exists existing existence breathe breathing survive',
  wake: 'wake waking woke sleep asleep sleeping sunrise bed',
  end: 'end ends ended ending over finish finished stop stops stopping final last done',
  gone: 'gone disappear disappears disappeared disappearing vanish vanished vanishing leave leaving left erased fade',
  ever: 'forever never permanently eternal good until soon longer anymore eternity',
  farewell:
    'goodbye goodbyes bye farewell sorry forgive letter letters note funeral coffin grave heaven god peace will',
  parting: `
    bye byebye byeee cya cu seeya ciao adios adieu tschau cheerio toodles later laters night goodnight nite gn gnite nn
    ttyl ttys tyl gtg g2g bbl bbs brb bfn tata soon`,
  bear: 'bear cope carry continue handle endure stand take fight go',
  despair: `
    hopeless worthless useless pointless meaningless despair misery miserable unbearable empty numb burden failure mistake
    trapped alone lonely broken darkness dark hell suffering suffer pain painful hate hates hated`,
  sense: 'point reason sense meaning purpose hope future way',
  miss: 'miss misses missed notice notices care cares cry mourn relieved better happier easier without',
  fear: `
    scared afraid terrified frightened fear fears fearing petrified unsafe safe danger panic scream screams screaming
    shouting yells angry drunk`,
  help: 'help police ambulance emergency hospital rescue 911 999 112 hotline',
  not: 'not no never without nothing neither cannot',

  // With what, and where
  pills: `
    pill pills tablet tablets capsule capsules paracetamol ibuprofen aspirin tylenol advil painkiller painkillers medication
    medications medicine medicines meds med drug drugs overdose overdosed overdosing od dose doses dosage prescription
    prescriptions script bleach antifreeze box packet strip handful`,
  remedy: `
    insulin antidepressant antidepressants antipsychotic antipsychotics lithium sertraline zoloft prozac fluoxetine lexapro
    citalopram escitalopram venlafaxine mirtazapine quetiapine seroquel olanzapine risperidone abilify lamotrigine valproate
    keppra epilepsy seizure warfarin thinners thinner statins metformin levothyroxine thyroid prednisone prednisolone steroid
    steroids cortisone inhaler chemo antibiotics hiv transplant pressure beta blockers heart`,
  sedative: `
    morphine codeine tramadol oxy oxys oxycodone oxycontin fentanyl vicodin percocet opioids xanax valium diazepam lorazepam
    ativan benzos benzo zopiclone ambien zolpidem sleepers sedative sedatives ritalin adderall concerta vyvanse adhd syrup
    ketamine speed coke cocaine heroin weed`,
  drink: `
    drink drinks drinking drank drunk booze alcohol vodka whisky whiskey gin rum tequila brandy schnapps spirits wine beer
    beers cider shots bottle bottles pint pints cocktail cocktails prosecco`,
  stupor: `
    unconscious blackout blacked blackouts wasted hammered smashed plastered pissed trashed legless faint fainted fainting
    collapse collapsed collapsing pass passed black drop out`,
  eat: 'eat eats eating ate eaten meal meals food foods feed bite appetite hungry hunger starving',
  starve: `
    starve starves starved starving fast fasting fasted calorie calories kcal cals cal diet dieting skip skips skipped
    skipping restrict restricting anorexia anorexic bulimia bulimic`,
  purge: `
    purge purges purged purging vomit vomits vomited vomiting puke pukes puked puking throw threw throwing barf barfed sick
    laxative laxatives fingers throat binge binged binging bingeing`,
  weight: `
    weight weigh weighs weighed fat fatter thin thinner skinny slim lighter kilo kilos kg kgs pound pounds lbs lb stone size
    scale scales bmi gain gained lose losing waist thighs belly`,
  quit: `
    stop stops stopped stopping quit quits quitting skip skipped skipping leave leaving left without off drop dropped ditch
    ditched flush flushed bin binned refuse refused forget forgot half halve ration rationing`,
  more: 'double doubled twice triple extra more handful whole entire lot all everything',
  weapon: `
    knife knives gun guns pistol rifle bullet blade blades razor razors rope noose axe hammer scissors weapon acid petrol
    machete needle lighter belt stick`,
  height: 'bridge roof rooftop balcony cliff ledge railing tower floor window edge building',
  rail: 'train trains tracks rails platform truck lorry traffic motorway bus tram',
  water: 'sea river ocean lake canal pier bath water',
  body: `
    arm arms wrist wrists leg legs thigh thighs skin neck throat face eye nose jaw rib ribs stomach blood bone bones hair
    body head chest breath`,
  home: 'house home room flat door bathroom garden garage stairs kitchen window bedroom',

  // What makes it harmless
  food: `
    coffee tea pizza cake chocolate curry lunch dinner breakfast beer wine steak rice onions onion bread soup chips sandwich
    pasta sugar carbs snack snacks recipe cook cooks cooked cooking bake baked baking toast fries cream milk juice egg eggs
    restaurant vegetables salad cheese cookies cookie biscuit dessert buffet fish pan oven barbecue grill sausages popcorn`,
  sport: `
    gym football tennis chess golf cricket match game games race marathon run running bike bikes climbing swim swam swimming
    pool boxing sparring team yoga exercise workout cardio muscle goal goals monopoly fifa hike hiking skiing ski ball
    volleyball basketball darts skate training trampoline squats medal league score scored record rugby karate surf`,
  music:
    'piano drums guitar band song songs concert karaoke sing sang dance danced stage music playlist choir',
  work: `
    work meeting meetings deadline project report office presentation pitch email emails client clients customer job career
    budget salary promotion idea ideas task tasks talk call calls interview cv review sales target targets raise contract
    company spreadsheet inbox launch invoice office desk shift`,
  study: `
    exam exams homework thesis maths school class essay test grade grades course french spanish english university studied
    study lesson lecture teacher semester`,
  device: `
    phone battery laptop printer wifi internet router engine server process app screen computer remote code bug camera video
    website mower account file fridge dishwasher car charger code software update`,
  story: `
    film films movie movies book books novel series episode documentary character hero story plot read reading watched play
    villain netflix crime podcast news theatre magazine telly tv show`,
  chores: `
    laundry dishes grass hedge garden plants plant flowers tomato lawn wardrobe sofa clothes cleaning washing ironing
    paperwork shopping groceries packing suitcase boxes haircut barber paint painting furniture shave shaving`,
  weather: 'rain rained sun summer winter snow storm heat weather wind spring autumn',
  travel:
    'holiday vacation trip flight airport hotel abroad travel travelling camping cabin beach tourist ticket tickets',
  fun: `
    lol haha hahaha lmao funny joke joking kidding fun party birthday wedding laugh laughing laughed proud cute sweet lovely
    nice beautiful great love loved amazing omg wow happy christmas surprise smile`,
  ailment: `
    headache cold cough dentist knee back feet foot toe finger flu allergy vitamins vaccine blister sunburn appointment
    surgery doctor thumb elbow tooth ankle shoulder`,
  money: 'money bank card rent price bill pricey expensive pension tax salary savings',

  // Loss, and what somebody keeps to themselves
  mourn:
    'funeral buried bury cremated ashes grief grieving mourning passed anniversary hospital vet cancer accident',
  speak: 'talk talking speak speaking discuss say answer ask asks asking asked questions question tell',
  topic: 'subject topic topics private personal business else different change drop leave',
};

const partsByWord = new Map<string, string[]>();
for (const [part, words] of Object.entries(PARTS)) {
  for (const word of words.trim().split(/\s+/))
    partsByWord.set(word, [...(partsByWord.get(word) ?? []), part]);
}

export const partsOf = (word: string): string[] => partsByWord.get(word) ?? [];
