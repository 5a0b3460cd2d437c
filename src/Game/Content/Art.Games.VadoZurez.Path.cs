// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class VadoZurez
        {
            public static partial class Path
            {
                /// <summary>
                /// Names the path drawings of VadoZurez, 15 for each of the five themes, 75 in all.
                /// After the theme, each name ends in a set of the letters n, e, s and w: with each
                /// letter present or absent there are 2 x 2 x 2 x 2 = 16 sets, and leaving out the
                /// empty one gives 15. The letters keep that order in every suffix, so dinosaurs-wn
                /// matches no entry; the name is dinosaurs-nw. Code that picks a drawing by its
                /// letters must deal with the empty set separately.
                /// </summary>
                public static readonly DrawingName DinosaursE = new("games/VadoZurez/path/dinosaurs-e");
                /// <summary>
                /// The suffix counts as one word, so only its first letter is a capital: e and s
                /// together give DinosaursEs, not DinosaursES.
                /// </summary>
                public static readonly DrawingName DinosaursEs = new("games/VadoZurez/path/dinosaurs-es");
                public static readonly DrawingName DinosaursEsw = new("games/VadoZurez/path/dinosaurs-esw");
                public static readonly DrawingName DinosaursEw = new("games/VadoZurez/path/dinosaurs-ew");
                /// <summary>
                /// Each theme has 4 suffixes of one letter, 6 of two, 4 of three and 1 of four,
                /// which makes 15. Alphabetical order mixes the lengths, so DinosaursN comes after
                /// DinosaursEw.
                /// </summary>
                public static readonly DrawingName DinosaursN = new("games/VadoZurez/path/dinosaurs-n");
                public static readonly DrawingName DinosaursNe = new("games/VadoZurez/path/dinosaurs-ne");
                public static readonly DrawingName DinosaursNes = new("games/VadoZurez/path/dinosaurs-nes");
                /// <summary>
                /// The one entry of this theme that holds all four letters. Adding letters in the
                /// fixed order reaches it through n, ne and nes, and each of those steps is an
                /// entry too.
                /// </summary>
                public static readonly DrawingName DinosaursNesw = new("games/VadoZurez/path/dinosaurs-nesw");
                /// <summary>
                /// Read the suffix as the three letters n, e and w, with s absent, and not as the
                /// English word new.
                /// </summary>
                public static readonly DrawingName DinosaursNew = new("games/VadoZurez/path/dinosaurs-new");
                public static readonly DrawingName DinosaursNs = new("games/VadoZurez/path/dinosaurs-ns");
                public static readonly DrawingName DinosaursNsw = new("games/VadoZurez/path/dinosaurs-nsw");
                public static readonly DrawingName DinosaursNw = new("games/VadoZurez/path/dinosaurs-nw");
                public static readonly DrawingName DinosaursS = new("games/VadoZurez/path/dinosaurs-s");
                public static readonly DrawingName DinosaursSw = new("games/VadoZurez/path/dinosaurs-sw");
                public static readonly DrawingName DinosaursW = new("games/VadoZurez/path/dinosaurs-w");
                /// <summary>
                /// The food group repeats the same 15 suffixes in the same order, so an entry's
                /// place within its group is the same for every theme: FoodE is entry 16, 15 after
                /// DinosaursE.
                /// </summary>
                public static readonly DrawingName FoodE = new("games/VadoZurez/path/food-e");
                public static readonly DrawingName FoodEs = new("games/VadoZurez/path/food-es");
                public static readonly DrawingName FoodEsw = new("games/VadoZurez/path/food-esw");
                public static readonly DrawingName FoodEw = new("games/VadoZurez/path/food-ew");
                public static readonly DrawingName FoodN = new("games/VadoZurez/path/food-n");
                public static readonly DrawingName FoodNe = new("games/VadoZurez/path/food-ne");
                public static readonly DrawingName FoodNes = new("games/VadoZurez/path/food-nes");
                public static readonly DrawingName FoodNesw = new("games/VadoZurez/path/food-nesw");
                public static readonly DrawingName FoodNew = new("games/VadoZurez/path/food-new");
                public static readonly DrawingName FoodNs = new("games/VadoZurez/path/food-ns");
                public static readonly DrawingName FoodNsw = new("games/VadoZurez/path/food-nsw");
                public static readonly DrawingName FoodNw = new("games/VadoZurez/path/food-nw");
                public static readonly DrawingName FoodS = new("games/VadoZurez/path/food-s");
                public static readonly DrawingName FoodSw = new("games/VadoZurez/path/food-sw");
                public static readonly DrawingName FoodW = new("games/VadoZurez/path/food-w");
                /// <summary>
                /// A field can't be indexed by theme and letters. A caller that chooses at run time
                /// needs its own mapping from the pair, say robots and e, to RobotsE, and that
                /// mapping has to cover 15 entries for each theme.
                /// </summary>
                public static readonly DrawingName RobotsE = new("games/VadoZurez/path/robots-e");
                public static readonly DrawingName RobotsEs = new("games/VadoZurez/path/robots-es");
                public static readonly DrawingName RobotsEsw = new("games/VadoZurez/path/robots-esw");
                public static readonly DrawingName RobotsEw = new("games/VadoZurez/path/robots-ew");
                public static readonly DrawingName RobotsN = new("games/VadoZurez/path/robots-n");
                public static readonly DrawingName RobotsNe = new("games/VadoZurez/path/robots-ne");
                public static readonly DrawingName RobotsNes = new("games/VadoZurez/path/robots-nes");
                public static readonly DrawingName RobotsNesw = new("games/VadoZurez/path/robots-nesw");
                public static readonly DrawingName RobotsNew = new("games/VadoZurez/path/robots-new");
                public static readonly DrawingName RobotsNs = new("games/VadoZurez/path/robots-ns");
                public static readonly DrawingName RobotsNsw = new("games/VadoZurez/path/robots-nsw");
                public static readonly DrawingName RobotsNw = new("games/VadoZurez/path/robots-nw");
                public static readonly DrawingName RobotsS = new("games/VadoZurez/path/robots-s");
                public static readonly DrawingName RobotsSw = new("games/VadoZurez/path/robots-sw");
                public static readonly DrawingName RobotsW = new("games/VadoZurez/path/robots-w");
                public static readonly DrawingName ToysE = new("games/VadoZurez/path/toys-e");
                public static readonly DrawingName ToysEs = new("games/VadoZurez/path/toys-es");
                /// <summary>
                /// Each suffix of three letters is best read by what it lacks: Esw has no n, Nsw no
                /// e, New no s and Nes no w.
                /// </summary>
                public static readonly DrawingName ToysEsw = new("games/VadoZurez/path/toys-esw");
                public static readonly DrawingName ToysEw = new("games/VadoZurez/path/toys-ew");
                public static readonly DrawingName ToysN = new("games/VadoZurez/path/toys-n");
                public static readonly DrawingName ToysNe = new("games/VadoZurez/path/toys-ne");
                public static readonly DrawingName ToysNes = new("games/VadoZurez/path/toys-nes");
                public static readonly DrawingName ToysNesw = new("games/VadoZurez/path/toys-nesw");
                public static readonly DrawingName ToysNew = new("games/VadoZurez/path/toys-new");
                /// <summary>
                /// Ns and Ew pair letters that stand opposite each other in the cycle n, e, s, w;
                /// the other four pairs, Ne, Es, Sw and Nw, join neighbours.
                /// </summary>
                public static readonly DrawingName ToysNs = new("games/VadoZurez/path/toys-ns");
                public static readonly DrawingName ToysNsw = new("games/VadoZurez/path/toys-nsw");
                public static readonly DrawingName ToysNw = new("games/VadoZurez/path/toys-nw");
                public static readonly DrawingName ToysS = new("games/VadoZurez/path/toys-s");
                public static readonly DrawingName ToysSw = new("games/VadoZurez/path/toys-sw");
                public static readonly DrawingName ToysW = new("games/VadoZurez/path/toys-w");
                /// <summary>
                /// Inside VadoZurez the simple name Path means this class and hides System.IO.Path,
                /// so code written there has to qualify the framework type. From outside, these
                /// fields are reached as Art.Games.VadoZurez.Path.VehiclesE.
                /// </summary>
                public static readonly DrawingName VehiclesE = new("games/VadoZurez/path/vehicles-e");
                public static readonly DrawingName VehiclesEs = new("games/VadoZurez/path/vehicles-es");
                public static readonly DrawingName VehiclesEsw = new("games/VadoZurez/path/vehicles-esw");
                public static readonly DrawingName VehiclesEw = new("games/VadoZurez/path/vehicles-ew");
                public static readonly DrawingName VehiclesN = new("games/VadoZurez/path/vehicles-n");
                public static readonly DrawingName VehiclesNe = new("games/VadoZurez/path/vehicles-ne");
                public static readonly DrawingName VehiclesNes = new("games/VadoZurez/path/vehicles-nes");
                public static readonly DrawingName VehiclesNesw = new("games/VadoZurez/path/vehicles-nesw");
                public static readonly DrawingName VehiclesNew = new("games/VadoZurez/path/vehicles-new");
                public static readonly DrawingName VehiclesNs = new("games/VadoZurez/path/vehicles-ns");
                public static readonly DrawingName VehiclesNsw = new("games/VadoZurez/path/vehicles-nsw");
                public static readonly DrawingName VehiclesNw = new("games/VadoZurez/path/vehicles-nw");
                public static readonly DrawingName VehiclesS = new("games/VadoZurez/path/vehicles-s");
                public static readonly DrawingName VehiclesSw = new("games/VadoZurez/path/vehicles-sw");
                public static readonly DrawingName VehiclesW = new("games/VadoZurez/path/vehicles-w");
            }
        }
    }
}
