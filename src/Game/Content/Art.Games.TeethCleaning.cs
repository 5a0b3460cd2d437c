// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class TeethCleaning
        {
            /// <summary>
            /// This is the only bathroom background; BgCloseUp is a second one with its own path,
            /// so a change of view means choosing the other name.
            /// </summary>
            public static readonly DrawingName BgBathroom = new("games/TeethCleaning/bg-bathroom");
            public static readonly DrawingName BgCloseUp = new("games/TeethCleaning/bg-close-up");
            /// <summary>
            /// The seven food bits use the singular Bit, while ShakeThePattern uses Bits for its
            /// flavours. The endings are foods and do not match that flavour list, so the two
            /// groups cannot share a lookup.
            /// </summary>
            public static readonly DrawingName BitBerry = new("games/TeethCleaning/bit-berry");
            public static readonly DrawingName BitBread = new("games/TeethCleaning/bit-bread");
            public static readonly DrawingName BitCarrot = new("games/TeethCleaning/bit-carrot");
            public static readonly DrawingName BitCheese = new("games/TeethCleaning/bit-cheese");
            public static readonly DrawingName BitPopcorn = new("games/TeethCleaning/bit-popcorn");
            public static readonly DrawingName BitSpinach = new("games/TeethCleaning/bit-spinach");
            public static readonly DrawingName BitTomato = new("games/TeethCleaning/bit-tomato");
            public static readonly DrawingName Cup = new("games/TeethCleaning/cup");
            /// <summary>
            /// Cup and CupClear each have a partner ending in Back, so there are two pairs: Cup
            /// with CupBack, and CupClear with CupClearBack. Take both halves from the same pair,
            /// since the names do not stop a clear front from being put on the other back.
            /// </summary>
            public static readonly DrawingName CupBack = new("games/TeethCleaning/cup-back");
            public static readonly DrawingName CupClear = new("games/TeethCleaning/cup-clear");
            public static readonly DrawingName CupClearBack = new("games/TeethCleaning/cup-clear-back");
            /// <summary>
            /// The fill levels run from 1 to 4, with no name for level 0. An empty cup therefore
            /// means drawing no fill at all, and a level has to stay within 1 to 4 before it is
            /// turned into a name.
            /// </summary>
            public static readonly DrawingName CupFill1 = new("games/TeethCleaning/cup-fill-1");
            public static readonly DrawingName CupFill2 = new("games/TeethCleaning/cup-fill-2");
            public static readonly DrawingName CupFill3 = new("games/TeethCleaning/cup-fill-3");
            public static readonly DrawingName CupFill4 = new("games/TeethCleaning/cup-fill-4");
            public static readonly DrawingName CupLiquid = new("games/TeethCleaning/cup-liquid");
            public static readonly DrawingName CupTipped = new("games/TeethCleaning/cup-tipped");
            /// <summary>
            /// Four colours, lagoon, plum, sky and tangerine, each have a gargling face and a plain
            /// face. The state stands before the colour, so FaceGarglingSky goes with FaceSky.
            /// Adding a colour to this set takes two faces and also a paw, PawHold plus the colour.
            /// </summary>
            public static readonly DrawingName FaceGarglingLagoon = new("games/TeethCleaning/face-gargling-lagoon");
            public static readonly DrawingName FaceGarglingPlum = new("games/TeethCleaning/face-gargling-plum");
            public static readonly DrawingName FaceGarglingSky = new("games/TeethCleaning/face-gargling-sky");
            public static readonly DrawingName FaceGarglingTangerine = new("games/TeethCleaning/face-gargling-tangerine");
            public static readonly DrawingName FaceLagoon = new("games/TeethCleaning/face-lagoon");
            public static readonly DrawingName FacePlum = new("games/TeethCleaning/face-plum");
            public static readonly DrawingName FaceSky = new("games/TeethCleaning/face-sky");
            public static readonly DrawingName FaceTangerine = new("games/TeethCleaning/face-tangerine");
            public static readonly DrawingName Feels = new("games/TeethCleaning/feels");
            public static readonly DrawingName Floss = new("games/TeethCleaning/floss");
            /// <summary>
            /// Six germs, each followed by its Ouch partner. The number has to stay the same when a
            /// germ is hit: Germ3 turns into Germ3Ouch, and picking another number would change one
            /// germ into another.
            /// </summary>
            public static readonly DrawingName Germ1 = new("games/TeethCleaning/germ-1");
            public static readonly DrawingName Germ1Ouch = new("games/TeethCleaning/germ-1-ouch");
            public static readonly DrawingName Germ2 = new("games/TeethCleaning/germ-2");
            public static readonly DrawingName Germ2Ouch = new("games/TeethCleaning/germ-2-ouch");
            public static readonly DrawingName Germ3 = new("games/TeethCleaning/germ-3");
            public static readonly DrawingName Germ3Ouch = new("games/TeethCleaning/germ-3-ouch");
            public static readonly DrawingName Germ4 = new("games/TeethCleaning/germ-4");
            public static readonly DrawingName Germ4Ouch = new("games/TeethCleaning/germ-4-ouch");
            public static readonly DrawingName Germ5 = new("games/TeethCleaning/germ-5");
            public static readonly DrawingName Germ5Ouch = new("games/TeethCleaning/germ-5-ouch");
            public static readonly DrawingName Germ6 = new("games/TeethCleaning/germ-6");
            public static readonly DrawingName Germ6Ouch = new("games/TeethCleaning/germ-6-ouch");
            public static readonly DrawingName Grin = new("games/TeethCleaning/grin");
            public static readonly DrawingName Magnifier = new("games/TeethCleaning/magnifier");
            /// <summary>
            /// The magnifier comes in three names, the whole word and the two endings Glass and
            /// Lens. They are separate paths, so moving the magnifier means moving whichever of
            /// them are on screen together.
            /// </summary>
            public static readonly DrawingName MagnifierGlass = new("games/TeethCleaning/magnifier-glass");
            public static readonly DrawingName MagnifierLens = new("games/TeethCleaning/magnifier-lens");
            public static readonly DrawingName MouthOpen = new("games/TeethCleaning/mouth-open");
            /// <summary>
            /// MouthOpen and MouthTeeth both have a Dirty form, but only MouthTeeth also has a
            /// Shine form. Code that appends a state to a mouth name cannot treat the two alike: no
            /// MouthOpenShine exists here.
            /// </summary>
            public static readonly DrawingName MouthOpenDirty = new("games/TeethCleaning/mouth-open-dirty");
            public static readonly DrawingName MouthTeeth = new("games/TeethCleaning/mouth-teeth");
            public static readonly DrawingName MouthTeethDirty = new("games/TeethCleaning/mouth-teeth-dirty");
            public static readonly DrawingName MouthTeethShine = new("games/TeethCleaning/mouth-teeth-shine");
            public static readonly DrawingName MouthTongue = new("games/TeethCleaning/mouth-tongue");
            /// <summary>
            /// From here on Mouthwash is one word, so its path is mouthwash without a hyphen
            /// inside. That keeps it apart from the mouth- names above when searching by path
            /// prefix.
            /// </summary>
            public static readonly DrawingName Mouthwash = new("games/TeethCleaning/mouthwash");
            public static readonly DrawingName MouthwashPouring = new("games/TeethCleaning/mouthwash-pouring");
            public static readonly DrawingName MouthwashStream = new("games/TeethCleaning/mouthwash-stream");
            public static readonly DrawingName PasteStrand = new("games/TeethCleaning/paste-strand");
            /// <summary>
            /// The same four colours as the faces. Face and paw are chosen separately, so the
            /// caller must use one colour for both, for example FacePlum with PawHoldPlum.
            /// </summary>
            public static readonly DrawingName PawHoldLagoon = new("games/TeethCleaning/paw-hold-lagoon");
            public static readonly DrawingName PawHoldPlum = new("games/TeethCleaning/paw-hold-plum");
            public static readonly DrawingName PawHoldSky = new("games/TeethCleaning/paw-hold-sky");
            public static readonly DrawingName PawHoldTangerine = new("games/TeethCleaning/paw-hold-tangerine");
            public static readonly DrawingName Splash = new("games/TeethCleaning/splash");
            /// <summary>
            /// Six steps, each with a Done partner: brush, floss, germs, rinse, shine and tongue.
            /// They are sorted by the alphabet, so this list does not give the order in which the
            /// steps are played; that order has to be laid down where the steps are used.
            /// </summary>
            public static readonly DrawingName StepBrush = new("games/TeethCleaning/step-brush");
            public static readonly DrawingName StepBrushDone = new("games/TeethCleaning/step-brush-done");
            public static readonly DrawingName StepFloss = new("games/TeethCleaning/step-floss");
            public static readonly DrawingName StepFlossDone = new("games/TeethCleaning/step-floss-done");
            public static readonly DrawingName StepGerms = new("games/TeethCleaning/step-germs");
            public static readonly DrawingName StepGermsDone = new("games/TeethCleaning/step-germs-done");
            public static readonly DrawingName StepRinse = new("games/TeethCleaning/step-rinse");
            public static readonly DrawingName StepRinseDone = new("games/TeethCleaning/step-rinse-done");
            public static readonly DrawingName StepShine = new("games/TeethCleaning/step-shine");
            public static readonly DrawingName StepShineDone = new("games/TeethCleaning/step-shine-done");
            public static readonly DrawingName StepTongue = new("games/TeethCleaning/step-tongue");
            public static readonly DrawingName StepTongueDone = new("games/TeethCleaning/step-tongue-done");
            /// <summary>
            /// StepsBar comes after StepTongueDone because capitals sort before small letters: the
            /// two names part at T and s. It begins with Steps and has no Done partner, so it is
            /// not a seventh step.
            /// </summary>
            public static readonly DrawingName StepsBar = new("games/TeethCleaning/steps-bar");
            public static readonly DrawingName TongueCoating = new("games/TeethCleaning/tongue-coating");
            public static readonly DrawingName TongueOut = new("games/TeethCleaning/tongue-out");
            public static readonly DrawingName TongueScraper = new("games/TeethCleaning/tongue-scraper");
            /// <summary>
            /// The toothbrush names combine a resting or brushing form with an ending: none, Lagoon
            /// or Paste. That gives 2 times 3 = 6 names. There is no name with both Lagoon and
            /// Paste, so the two cannot be had in one drawing.
            /// </summary>
            public static readonly DrawingName Toothbrush = new("games/TeethCleaning/toothbrush");
            public static readonly DrawingName ToothbrushBrushing = new("games/TeethCleaning/toothbrush-brushing");
            public static readonly DrawingName ToothbrushBrushingLagoon = new("games/TeethCleaning/toothbrush-brushing-lagoon");
            public static readonly DrawingName ToothbrushBrushingPaste = new("games/TeethCleaning/toothbrush-brushing-paste");
            public static readonly DrawingName ToothbrushLagoon = new("games/TeethCleaning/toothbrush-lagoon");
            public static readonly DrawingName ToothbrushPaste = new("games/TeethCleaning/toothbrush-paste");
            public static readonly DrawingName Toothpaste = new("games/TeethCleaning/toothpaste");
            public static readonly DrawingName Washstand = new("games/TeethCleaning/washstand");
        }
    }
}
