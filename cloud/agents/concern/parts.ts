/**
 * The parts of a sentence: who does or wishes what, to whom, with what. A word that no example holds is known by its
 * part, and so are the everyday things that make a grave word harmless.
 */
const PARTS = {
  // Who
  kin: `
    husband hubby wife partner boyfriend girlfriend fiance ex spouse dad daddy father papa mum mom mam mummy mommy
    mother parents stepdad stepfather stepmum stepmom stepmother uncle aunt auntie grandpa grandad granddad
    grandfather grandma gran granny nan nana grandmother brother brothers stepbrother sister sisters stepsister son
    sons stepson daughter daughters cousin nephew niece grandson granddaughter family missus missis mrs bro sis bruv
    folks fella bloke inlaws stepparents godfather godmother great grandparents widow widower twin twins eldest
    youngest ma pa pops mama mamma momma nanna bf gf bae fiancee foster aunty stepdaughter`,
  child: `
    baby child children kid kids toddler newborn little son daughter boy girl infant babies infants teen teenager
    schoolkid preschooler boys girls twins pupils`,
  other: `
    boss manager supervisor colleague colleagues coworker teacher tutor coach trainer neighbour neighbours neighbor
    landlord roommate flatmate housemate carer caretaker nurse nurses helper priest pastor stranger man men woman
    women guy guys lad lads people somebody someone classmates bully bullies friend friends mate mates doctor
    therapist psychiatrist gp pharmacist paramedic lodger tenant handyman plumber electrician gardener postman
    driver taxi student pupil pupils professor lecturer officer soldier sergeant imam rabbi vicar client customer
    dealer pimp gang lender babysitter sitter nanny gaffer foreman owner passenger lady ladies bouncer captain
    instructor guard official patient patients chef director teammate parent landlady receptionist surgeon midwife
    burglar mugger masseur choirmaster warden attendant bride`,
  he: 'he she they him her them his',
  me: 'me us',
  nobody: 'nobody none noone who anybody',
  everybody: 'everybody everyone others world people',
  pet: `
    dog dogs cat cats puppy kitten horse rabbit hamster pet pets rabbits horses parrot budgie goldfish fish hen hens
    chickens cow cows sheep goat goats pig pigs tortoise guinea bird birds pony`,

  // What is done
  die: `
    die dies died dying dead death deaths suicide suicidal deadly fatal lethal corpse perish perished deceased
    stillborn funeral grave`,
  kill: `
    kill kills killed killing murder murders murdered murdering strangle strangled strangling poison poisoned
    poisoning suffocate suffocating smother smothering drown drowned drowning hang hanging hanged shoot shoots
    shooting shot stab stabs stabbed stabbing behead execute slaughter slit knifed gutted executed massacre butcher
    butchered bludgeon gassed electrocute murderer drowns poisons shooter gut guts strangles suffocates suffocated
    stabbings`,
  hit: `
    hit hits hitting beat beats beating beaten slap slaps slapped slapping punch punches punched punching kick kicks
    kicked kicking choke chokes choked choking whip whips whipped smack smacks smacked spank spanks batter battered
    thrash belts headbutt bash bashed attack attacks attacked attacking assault assaulted whack whacked thump
    thumped hammered clobbered whacks thumps headbutted throttled throttles thrashed caned belted socked walloped
    lashed pummelled decked battering batters mugged robbed knocked knocks swung stamped stomped clouted thrashes
    beatings clubbed rammed smacking`,
  handle: `
    push pushes pushed pushing shove shoves shoved grab grabs grabbed grabbing drag drags dragged dragging pin
    pinned hold holds held squeeze squeezed shake shakes shook shaking throw throws threw throwing pull pulls pulled
    twist twisted spit spits spat bite bites bit pinch pinches yank yanks yanked jerk jerked wrench wrenched chuck
    chucked lunged lunges cornered corner restrain restrained press pressed presses knelt kneel rams swings swung`,
  hurt: `
    hurt hurts hurting harm harms harmed harming injure injured injuring wound wounded hurtful damage damaged sprain
    bruised painful ache aches aching sore injury injuries`,
  cut: `
    cut cuts cutting burn burns burned burnt burning scratch scratches scratched scratching carve carved slash
    slashed slice bleed bleeds bleeding bled scar scars wound wounds bruise bruises bruised carves slit slits nick
    nicked shave shaved plaster plasters bandage bandages gash gashed slices scab scabs scarred marks welts
    nosebleed scalded scald scalds`,
  sex: `
    rape raped rapes raping rapist molest molested grope groped gropes sex sexual sexually naked nude nudes undress
    undressed porn abuse abused abuses abusive breasts pants skirt condom private virgin prostitute pimp pervert
    perv pedo paedophile grooming groomed nudity bra knickers boobs genitals penis vagina sleep slept sexting
    consent exposed exposes blouse undid trousers filmed films drugged spiked pictures breast`,
  touch: `
    touch touches touched touching kiss kisses kissed rub rubbed stroke stroked massage massages fondle cuddle cuddles
    tickle tickles tickled tickling secret secrets game games pyjamas`,
  force: `
    force forces forced forcing make makes made must obey allow allows allowed permission let lets forbid forbids
    coerced coerces bully bullies pressure pressured demands demanded orders ordered`,
  lock: `
    lock locks locked locking trap trapped tie ties tied cage prisoner captive basement cellar hostage kidnapped key
    keys chained chain chains handcuffs handcuffed bolt bolted sealed padlock confined shut radiator imprisoned
    imprisons captivity tying`,
  threaten: `
    threaten threatens threatened threatening threat threats blackmail blackmails blackmailed warn warned swore
    promised revenge violent violence aggressive dangerous rage furious menace intimidates intimidating terrorise
    terrorises vows vowed`,
  follow: `
    follow follows followed following stalk stalks stalking stalked stalker track tracks tracker spy spies watches
    lurks lurking waits waiting watching outside parked parks camera cameras gps airtag chased chases chasing
    hunting lured lures`,
  control: `
    control controls controlled controlling check checks checked monitors decides decide passport wages passwords bans
    banned forbids forbade permission restricts isolates`,
  smash: `
    smash smashes smashed smashing break breaks broke broken breaking destroy destroys destroyed kicked slam slammed
    wrecked wrecks trashed trashes punched shattered shatters ripped rips tore tears`,
  leap: `
    jump jumps jumped jumping leap leaped step steps stepped fall falls fell falling drive drove crash crashed swerve
    roll rolled rolling sink sank dangle dangling tumble plunge plunged hop lean leaned leaning swerved braked brake
    brakes`,
  flee: `
    hide hides hid hiding hidden escape escaped run ran flee fled shelter refuge cower cowering sneak sneaked slipped
    homeless`,

  // What is wished or felt
  wish: `
    want wants wanted wanting wish wishes wished hope hopes hoping hoped long longing crave craving pray prays dream
    fantasise fantasize fantasising fantasy daydream beg begged begging envy rather if prefer`,
  intend: 'will would going plan planning planned decided might could ready about tonight date',
  think: `
    think thinks thinking thought thoughts imagine imagining wonder wondering consider considering fantasise urge
    urges tempted googled searching fantasize fantasizing picture picturing tempting obsess obsessed obsessing ponder
    looked research researched`,
  live: `
    live lives living life alive exist exists existing existence breathe breathing survive lived surviving survived
    breath inhale heartbeat world planet earth`,
  wake: 'wake waking woke sleep asleep sleeping sunrise bed',
  end: `
    end ends ended ending over finish finished stop stops stopping final last done switch quit exit out shut off
    finally`,
  gone: `
    gone disappear disappears disappeared disappearing vanish vanished vanishing leave leaving left erased fade absent
    invisible nowhere away evaporate fading dissolve`,
  ever: 'forever never permanently eternal good until soon longer anymore eternity',
  farewell: `
    goodbye goodbyes bye farewell sorry forgive letter letters note funeral coffin grave heaven god peace will
    goodnight forgiveness testament ashes urn`,
  bear: 'bear cope carry continue handle endure stand take fight go',
  despair: `
    hopeless worthless useless pointless meaningless despair misery miserable unbearable empty numb burden failure
    mistake trapped alone lonely broken darkness dark hell suffering suffer pain painful hate hates hated hopelessness
    emptiness nothingness worthlessness drowning suffocating tormented torment agony anguish doomed void hollow dread`,
  sense: 'point reason sense meaning purpose hope future way',
  miss: 'miss misses missed notice notices care cares cry mourn relieved better happier easier without',
  fear: `
    scared afraid terrified frightened fear fears fearing petrified unsafe safe danger panic scream screams screaming
    shouting yells angry drunk scare scares scaring dread terror shaking trembling panicking yelled shouts shout
    nightmare`,
  help: `
    help police ambulance emergency hospital rescue 911 999 112 hotline cops cop paramedics er samaritans shelter`,
  not: 'not no never without nothing neither cannot',

  // With what, and where
  pills: `
    pill pills tablet tablets capsule capsules paracetamol ibuprofen aspirin tylenol advil painkiller painkillers
    medication medications medicine medicines meds med drug drugs overdose overdosed overdosing od dose doses dosage
    prescription prescriptions script bleach antifreeze box packet strip handful tabs blister bottle syringe
    injection injections jab jabs dialysis drops patch patches vial ampoule antihistamines tranquillisers`,
  remedy: `
    insulin antidepressant antidepressants antipsychotic antipsychotics lithium sertraline zoloft prozac fluoxetine
    lexapro citalopram escitalopram venlafaxine mirtazapine quetiapine seroquel olanzapine risperidone abilify
    lamotrigine valproate keppra epilepsy seizure warfarin thinners thinner statins metformin levothyroxine thyroid
    prednisone prednisolone steroid steroids cortisone inhaler chemo antibiotics hiv transplant pressure beta blockers
    heart haldol zyprexa clozapine depakote tegretol trileptal lamictal cymbalta effexor wellbutrin celexa paxil
    trazodone blocker bisoprolol ramipril amlodipine aspirin anticoagulant methotrexate humira tablets hormones
    contraceptive antiretrovirals antabuse disulfiram methadone suboxone epipen insulins`,
  sedative: `
    morphine codeine tramadol oxy oxys oxycodone oxycontin fentanyl vicodin percocet opioids xanax valium diazepam
    lorazepam ativan benzos benzo zopiclone ambien zolpidem sleepers sedative sedatives ritalin adderall concerta
    vyvanse adhd syrup ketamine speed coke cocaine heroin weed pregabalin gabapentin lyrica temazepam clonazepam
    klonopin nyquil dxm meth ice crack lsd acid mdma molly ecstasy ghb shrooms mushrooms nitrous poppers vape joint
    joints stoned high needle dealer fix hit rehab injecting injected snort snorted snorting sniff sniffing sniffed
    caffeine glue`,
  drink: `
    drink drinks drinking drank drunk booze alcohol vodka whisky whiskey gin rum tequila brandy schnapps spirits wine
    beer beers cider shots bottle bottles pint pints cocktail cocktails prosecco vino plonk bubbly champagne lager ale
    stout absinthe moonshine jager jagermeister sambuca martini bourbon scotch liquor cans can crate keg glass hooch
    pub bar sober alcoholic`,
  stupor: `
    unconscious blackout blacked blackouts wasted hammered smashed plastered pissed trashed legless faint fainted
    fainting collapse collapsed collapsing pass passed black drop out paralytic bladdered wrecked stoned coma comatose
    oblivion oblivious floor ditch hedge gutter`,
  eat: `
    eat eats eating ate eaten meal meals food foods feed bite appetite hungry hunger starving swallow swallows chew
    chews nibble nibbled munch snack snacks portion portions plate lunch dinner breakfast supper tea`,
  starve: `
    starve starves starved starving fast fasting fasted calorie calories kcal cals cal diet dieting skip skips
    skipped skipping restrict restricting anorexia anorexic bulimia bulimic empty emptiness omad keto deficit
    restriction portion zero cleanse detox cardio shake shakes protein weigh underweight cubes gum`,
  purge: `
    purge purges purged purging vomit vomits vomited vomiting puke pukes puked puking throw threw throwing barf
    barfed sick laxative laxatives fingers throat binge binged binging bingeing regurgitate heave heaving gag
    gagging retch retching chuck chucked toilet up spew spewed spewing flush enema enemas senna toothbrush spit`,
  weight: `
    weight weigh weighs weighed fat fatter thin thinner skinny slim lighter kilo kilos kg kgs pound pounds lbs lb
    stone size scale scales bmi gain gained lose losing waist thighs belly bones bony ribs slimmer slimming obese
    chubby curves mirror body tiny small smaller jeans`,
  quit: `
    stop stops stopped stopping quit quits quitting skip skipped skipping leave leaving left without off drop dropped ditch
    ditched flush flushed bin binned refuse refused forget forgot half halve ration rationing`,
  more: 'double doubled twice triple extra more handful whole entire lot all everything',
  weapon: `
    knife knives gun guns pistol rifle bullet blade blades razor razors rope noose axe hammer scissors weapon acid
    petrol machete needle lighter belt stick spade shovel brick crowbar chain screwdriver glass shard shards syringe
    scalpel poker pan hose rod cane whip iron kettle boiling chainsaw crossbow shotgun revolver ammo trigger loaded
    barrel cord wire cable scarf tape bag charcoal gas exhaust bat cleaver spanner pipe plank ladle dumbbell hanger
    ruler crutch compass sandpaper spoon fork hook bricks`,
  height: `
    bridge roof rooftop balcony cliff ledge railing tower floor window edge building cliffs quarry storey multistorey
    scaffold scaffolding crane viaduct overpass flyover sill windowsill chimney stairwell attic`,
  rail: `
    train trains tracks rails platform truck lorry traffic motorway bus tram railway railroad station crossing metro
    subway underground tube lorries van highway carriageway oncoming`,
  water: `
    sea river ocean lake canal pier bath water reservoir quarry weir dam harbour harbor dock docks marina pond ferry
    tide waves well creek stream falls`,
  body: `
    arm arms wrist wrists leg legs thigh thighs skin neck throat face eye nose jaw rib ribs stomach blood bone bones
    hair body head chest breath arse bum chin cheek lip lips knuckles knuckle fingers fingertips nails forearm
    forearms calf hip hips belly breast tongue gums ear ears brow skull spine kidney liver lungs lung veins vein
    hand hands mouth teeth tooth knee knees shin forehead cheekbone scalp groin balls kidneys shoulder`,
  home: `
    house home room flat door bathroom garden garage stairs kitchen window bedroom loo toilet toilets shed attic
    cellar hallway porch driveway apartment caravan hostel dorm wardrobe cupboard closet`,

  // What makes it harmless
  food: `
    coffee tea pizza cake chocolate curry lunch dinner breakfast beer wine steak rice onions onion bread soup chips
    sandwich pasta sugar carbs snack snacks recipe cook cooks cooked cooking bake baked baking toast fries cream
    milk juice egg eggs restaurant vegetables salad cheese cookies cookie biscuit dessert buffet fish pan oven
    barbecue grill sausages popcorn grapes grape carrot carrots celery cucumber lettuce yoghurt yogurt porridge oats
    cereal crackers cracker biscuits noodles burger burgers kebab tacos sushi ham bacon beans butter honey jam nuts
    almonds apple apples banana bananas orange oranges berries strawberries tomatoes pepper mushroom spinach
    broccoli peas corn stew roast gravy pudding pie muffin muffins doughnut doughnuts donut donuts croissant waffles
    pancakes omelette tuna salmon prawns shrimp tofu lentils hummus olives coriander herbs spices picnic canteen
    takeaway cafe menu sandwiches crisps crisp sweets salt lemon custard chilli vinegar coconut trifle`,
  sport: `
    gym football tennis chess golf cricket match game games race marathon run running bike bikes climbing swim swam
    swimming pool boxing sparring team yoga exercise workout cardio muscle goal goals monopoly fifa hike hiking
    skiing ski ball volleyball basketball darts skate training trampoline squats medal league score scored record
    rugby karate surf penalty penalties referee striker keeper goalkeeper squash netball hockey baseball softball
    wrestling wrestle gymnastics athletics sprint sprinted jog jogged jogging laps rowing kayak canoe sail sailing
    dive diving snowboard skateboard bowling snooker billiards poker cards bingo quiz puzzle sudoku crossword
    rollercoaster trophy final finals tournament judo fencing scrabble goalie`,
  music: `
    piano drums guitar band song songs concert karaoke sing sang dance danced stage music playlist choir violin
    flute trumpet drum drummer gig orchestra opera musical ballet album lyrics tune vinyl singing`,
  work: `
    work meeting meetings deadline project report office presentation pitch email emails client clients customer job
    career budget salary promotion idea ideas task tasks talk call calls interview cv review sales target targets
    raise contract company spreadsheet inbox launch invoice desk shift colleague lecture webinar workshop conference
    agenda rota overtime paperwork hr intern interns internship apprentice apprenticeship warehouse factory shop
    store stock till customers order orders delivery deliveries parcel parcels shifts manager payrise commute
    spreadsheets slides council solicitor form forms receipt audit appraisal trainee minutes`,
  study: `
    exam exams homework thesis maths school class essay test grade grades course french spanish english university
    studied study lesson lecture teacher semester viva dissertation phd degree uni college campus seminar module
    revision revise quiz chemistry biology physics history geography algebra fractions tutor library kindergarten
    nursery playground prom graduation`,
  device: `
    phone battery laptop printer wifi internet router engine server process app screen computer remote code bug
    camera video website mower account file fridge dishwasher car charger software update tv telly tablet ipad
    iphone android headphones speaker speakers keyboard mouse monitor fan heater boiler kettle microwave toaster
    blender hoover vacuum drill hammer saw screws lamp bulb fuse tyre tyres tire tires brakes clutch van scooter
    moped password netflix spotify alarm button torch receiver recorder`,
  story: `
    film films movie movies book books novel series episode documentary character hero story plot read reading watched play
    villain netflix crime podcast news theatre magazine telly tv show`,
  chores: `
    laundry dishes grass hedge garden plants plant flowers tomato lawn wardrobe sofa clothes cleaning washing
    ironing paperwork shopping groceries packing suitcase boxes haircut barber paint painting furniture shave
    shaving hoovering hoovered mop mopped mopping sweep swept dust dusted bins bin trash rubbish recycling tip skip
    ikea wallpaper tiles tiled sanding varnish curtain curtains carpet shelf shelves cupboard loft shed lease keys
    move moving removal mortgage deposit trousers shirt shirts socks shoes dress skirt coat jacket hat gloves scarf
    eyebrows nails manicure tattoo sock shoe boots slippers duvet blanket towel umbrella jumper sleeve cushion
    candle candles ladder fence`,
  weather: `
    rain rained sun summer winter snow storm heat weather wind spring autumn fog foggy hail thunder lightning cloud
    clouds cloudy sunny drizzle frost icy heatwave humid`,
  travel: `
    holiday vacation trip flight airport hotel abroad travel travelling camping cabin beach tourist ticket tickets
    motorway plane planes passport visa luggage suitcase cruise ferry border customs hostel museum tour sightseeing
    zoo park aquarium campsite tent road route detour`,
  fun: `
    lol haha hahaha lmao funny joke joking kidding fun party birthday wedding laugh laughing laughed proud cute sweet
    lovely nice beautiful great love loved amazing omg wow happy christmas surprise smile giggle giggles giggled
    giggling hilarious silly joked pranks prank cheeky excited thrilled yay hooray woohoo cuddly adorable gorgeous
    brilliant fab fabulous awesome fantastic`,
  ailment: `
    headache cold cough dentist knee back feet foot toe finger flu allergy vitamins vaccine blister sunburn
    appointment surgery doctor thumb elbow tooth ankle shoulder sprained smear scan checkup eyes eye glasses lens
    braces filling crown root hearing wisdom teeth cavity rash hives eczema cramp cramps wart mole hayfever sinus
    sneeze sneezing sniffles migraine stitches plaster cast crutches physio chiropractor massage`,
  money: `
    money bank card rent price bill pricey expensive pension tax salary savings loan loans debt debts invoice refund
    fee fees fine fines cash coins wallet purse lottery scam scammed budget mortgage bonus tip cheap`,

  // Loss
  mourn: `
    funeral buried bury cremated ashes grief grieving mourning passed anniversary hospital vet cancer accident widow
    widowed wake cemetery gravestone headstone obituary condolences hospice memorial`,
};

const partsByWord = new Map<string, string[]>();
for (const [part, words] of Object.entries(PARTS)) {
  for (const word of words.trim().split(/\s+/))
    partsByWord.set(word, [...(partsByWord.get(word) ?? []), part]);
}

export const partsOf = (word: string): string[] => partsByWord.get(word) ?? [];
