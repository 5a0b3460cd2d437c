// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Ui
    {
        /// <summary>
        /// The folder is "ui" in small letters while the class is Ui, as only the first letter is
        /// raised for the C# name.
        /// </summary>
        public static readonly DrawingName ArrowLeft = new("ui/arrow-left");
        /// <summary>
        /// Each button is a separate drawing with its picture's word in the key. Back and forth are
        /// a pair by name, and next is a third drawing beside them, so forth and next must not be
        /// taken for two names of one key.
        /// </summary>
        public static readonly DrawingName ButtonBack = new("ui/button-back");
        public static readonly DrawingName ButtonClose = new("ui/button-close");
        public static readonly DrawingName ButtonForth = new("ui/button-forth");
        public static readonly DrawingName ButtonHome = new("ui/button-home");
        public static readonly DrawingName ButtonNext = new("ui/button-next");
        public static readonly DrawingName ButtonOk = new("ui/button-ok");
        public static readonly DrawingName ButtonParents = new("ui/button-parents");
        public static readonly DrawingName ButtonPlay = new("ui/button-play");
        public static readonly DrawingName ButtonQuestion = new("ui/button-question");
        public static readonly DrawingName ButtonRestart = new("ui/button-restart");
        public static readonly DrawingName ButtonSettings = new("ui/button-settings");
        public static readonly DrawingName ButtonSkip = new("ui/button-skip");
        /// <summary>
        /// Check and Tick, near the end, are two drawings with two keys, and the Parents class has
        /// further ones of its own. Take care which one is meant before changing a use.
        /// </summary>
        public static readonly DrawingName Check = new("ui/check");
        public static readonly DrawingName Erase = new("ui/erase");
        public static readonly DrawingName FocusRing = new("ui/focus-ring");
        public static readonly DrawingName InputField = new("ui/input-field");
        /// <summary>
        /// The active field has its own key, so showing that a field is in use means drawing this
        /// name in place of InputField.
        /// </summary>
        public static readonly DrawingName InputFieldActive = new("ui/input-field-active");
        public static readonly DrawingName Lock = new("ui/lock");
        /// <summary>
        /// The panels are told apart by shape or use and not by paint, unlike the pills, plates and
        /// rounds below, whose keys end in a paint.
        /// </summary>
        public static readonly DrawingName PanelBar = new("ui/panel-bar");
        public static readonly DrawingName PanelCard = new("ui/panel-card");
        public static readonly DrawingName PanelNight = new("ui/panel-night");
        public static readonly DrawingName PanelPicture = new("ui/panel-picture");
        public static readonly DrawingName PanelRound = new("ui/panel-round");
        /// <summary>
        /// There are eight pills and none in rose, though the plates have one. Code that goes from
        /// a paint to a pill has to settle what rose gives.
        /// </summary>
        public static readonly DrawingName PillCream = new("ui/pill-cream");
        public static readonly DrawingName PillLagoon = new("ui/pill-lagoon");
        public static readonly DrawingName PillLeaf = new("ui/pill-leaf");
        public static readonly DrawingName PillPlum = new("ui/pill-plum");
        public static readonly DrawingName PillSky = new("ui/pill-sky");
        public static readonly DrawingName PillSunny = new("ui/pill-sunny");
        public static readonly DrawingName PillTangerine = new("ui/pill-tangerine");
        public static readonly DrawingName PillTomato = new("ui/pill-tomato");
        /// <summary>
        /// The plates cover nine paints, one more than the pills. Cream and tomato have only this
        /// plain kind, without a light or pale one.
        /// </summary>
        public static readonly DrawingName PlateCream = new("ui/plate-cream");
        public static readonly DrawingName PlateLagoon = new("ui/plate-lagoon");
        /// <summary>
        /// Seven of the plates have a light partner whose key adds "-light" to the plain one.
        /// Adding it to cream or tomato would give a key that is not listed.
        /// </summary>
        public static readonly DrawingName PlateLagoonLight = new("ui/plate-lagoon-light");
        public static readonly DrawingName PlateLeaf = new("ui/plate-leaf");
        public static readonly DrawingName PlateLeafLight = new("ui/plate-leaf-light");
        /// <summary>
        /// Only leaf and sky also have a pale kind. Light and pale are different drawings, so the
        /// one cannot stand in for the other by changing the key alone.
        /// </summary>
        public static readonly DrawingName PlateLeafPale = new("ui/plate-leaf-pale");
        public static readonly DrawingName PlatePlum = new("ui/plate-plum");
        public static readonly DrawingName PlatePlumLight = new("ui/plate-plum-light");
        public static readonly DrawingName PlateRose = new("ui/plate-rose");
        public static readonly DrawingName PlateRoseLight = new("ui/plate-rose-light");
        public static readonly DrawingName PlateSky = new("ui/plate-sky");
        public static readonly DrawingName PlateSkyLight = new("ui/plate-sky-light");
        public static readonly DrawingName PlateSkyPale = new("ui/plate-sky-pale");
        public static readonly DrawingName PlateSunny = new("ui/plate-sunny");
        public static readonly DrawingName PlateSunnyLight = new("ui/plate-sunny-light");
        public static readonly DrawingName PlateTangerine = new("ui/plate-tangerine");
        public static readonly DrawingName PlateTangerineLight = new("ui/plate-tangerine-light");
        public static readonly DrawingName PlateTomato = new("ui/plate-tomato");
        /// <summary>
        /// Fill, frame and knob are separate drawings, so the bar has to be put together by the
        /// code that draws it; the order here is the alphabet's.
        /// </summary>
        public static readonly DrawingName ProgressFill = new("ui/progress-fill");
        public static readonly DrawingName ProgressFrame = new("ui/progress-frame");
        public static readonly DrawingName ProgressKnob = new("ui/progress-knob");
        public static readonly DrawingName Question = new("ui/question");
        /// <summary>
        /// The rounds come in six paints: there is no cream, rose or sunny one, so a paint that
        /// works for a plate may have no round.
        /// </summary>
        public static readonly DrawingName RoundLagoon = new("ui/round-lagoon");
        public static readonly DrawingName RoundLeaf = new("ui/round-leaf");
        public static readonly DrawingName RoundPlum = new("ui/round-plum");
        public static readonly DrawingName RoundSky = new("ui/round-sky");
        public static readonly DrawingName RoundTangerine = new("ui/round-tangerine");
        public static readonly DrawingName RoundTomato = new("ui/round-tomato");
        /// <summary>
        /// Left and right are two drawings, each with its own key, so neither has to be mirrored to
        /// get the other.
        /// </summary>
        public static readonly DrawingName ScrollLeft = new("ui/scroll-left");
        public static readonly DrawingName ScrollRight = new("ui/scroll-right");
        public static readonly DrawingName SpeechBubble = new("ui/speech-bubble");
        public static readonly DrawingName SpeechTail = new("ui/speech-tail");
        /// <summary>
        /// The number is part of the name, and the row goes 1, 3, 6. Counting up by one would ask
        /// for "ui/thought-2", which is not in this list.
        /// </summary>
        public static readonly DrawingName Thought1 = new("ui/thought-1");
        public static readonly DrawingName Thought3 = new("ui/thought-3");
        public static readonly DrawingName Thought6 = new("ui/thought-6");
        /// <summary>
        /// The thoughts with words follow those with numbers because digits sort before letters.
        /// They share the beginning "ui/thought-", so a number put after it must be one of the
        /// three above.
        /// </summary>
        public static readonly DrawingName ThoughtDone = new("ui/thought-done");
        public static readonly DrawingName ThoughtDots = new("ui/thought-dots");
        public static readonly DrawingName ThoughtSlot = new("ui/thought-slot");
        public static readonly DrawingName Tick = new("ui/tick");
        /// <summary>
        /// The knob is apart from the off and on drawings, so a toggle is drawn from two names: one
        /// of the two states and this knob.
        /// </summary>
        public static readonly DrawingName ToggleKnob = new("ui/toggle-knob");
        public static readonly DrawingName ToggleOff = new("ui/toggle-off");
        public static readonly DrawingName ToggleOn = new("ui/toggle-on");
    }
}
