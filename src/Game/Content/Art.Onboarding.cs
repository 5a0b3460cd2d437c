// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Onboarding
    {
        /// <summary>
        /// Code that uses this field breaks at compile time when the drawing is renamed and the
        /// list written anew, whereas a key typed out elsewhere would go on compiling.
        /// </summary>
        public static readonly DrawingName AllSet = new("onboarding/all-set");
        /// <summary>
        /// The shared beginning only groups the five benefits by spelling. There is no array of
        /// them, so code that shows them in a row has to name each one and choose the order itself.
        /// </summary>
        public static readonly DrawingName BenefitGrowing = new("onboarding/benefit-growing");
        public static readonly DrawingName BenefitPlaying = new("onboarding/benefit-playing");
        public static readonly DrawingName BenefitSafe = new("onboarding/benefit-safe");
        public static readonly DrawingName BenefitSpoken = new("onboarding/benefit-spoken");
        public static readonly DrawingName BenefitTogether = new("onboarding/benefit-together");
        public static readonly DrawingName BgHills = new("onboarding/bg-hills");
        public static readonly DrawingName ButtonOnward = new("onboarding/button-onward");
        public static readonly DrawingName Hello = new("onboarding/hello");
        public static readonly DrawingName HillWelcome = new("onboarding/hill-welcome");
        /// <summary>
        /// The interests have keys wholly in small letters, unlike the questions further down. A
        /// name such as "Animals" must be lowered before it is joined to "onboarding/interest-" to
        /// give this key.
        /// </summary>
        public static readonly DrawingName InterestAnimals = new("onboarding/interest-animals");
        public static readonly DrawingName InterestCooking = new("onboarding/interest-cooking");
        public static readonly DrawingName InterestDinosaurs = new("onboarding/interest-dinosaurs");
        public static readonly DrawingName InterestDrawing = new("onboarding/interest-drawing");
        public static readonly DrawingName InterestMusic = new("onboarding/interest-music");
        public static readonly DrawingName InterestSpace = new("onboarding/interest-space");
        public static readonly DrawingName InterestSports = new("onboarding/interest-sports");
        public static readonly DrawingName InterestStories = new("onboarding/interest-stories");
        public static readonly DrawingName InterestVehicles = new("onboarding/interest-vehicles");
        public static readonly DrawingName Paw = new("onboarding/paw");
        /// <summary>
        /// The five questions keep their capitals after the hyphen, so "BasicColors" is joined to
        /// "onboarding/question-" unchanged; lowering it would give a key that is not in this list.
        /// </summary>
        public static readonly DrawingName QuestionBasicColors = new("onboarding/question-BasicColors");
        public static readonly DrawingName QuestionFullSentences = new("onboarding/question-FullSentences");
        public static readonly DrawingName QuestionLettersAlphabet = new("onboarding/question-LettersAlphabet");
        public static readonly DrawingName QuestionMatchThingsTogether = new("onboarding/question-MatchThingsTogether");
        public static readonly DrawingName QuestionSimpleMathProblems = new("onboarding/question-SimpleMathProblems");
        /// <summary>
        /// Cap, fill and track are three separate drawings, and the alphabet puts them in this
        /// order. It is not an order to draw them in.
        /// </summary>
        public static readonly DrawingName RingCap = new("onboarding/ring-cap");
        public static readonly DrawingName RingFill = new("onboarding/ring-fill");
        public static readonly DrawingName RingTrack = new("onboarding/ring-track");
        public static readonly DrawingName SignPosts = new("onboarding/sign-posts");
    }
}
