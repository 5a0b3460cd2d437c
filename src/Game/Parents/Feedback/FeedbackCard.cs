using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using Subscription.Auth;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the card to write on. It says first what becomes of the note.</summary>
internal static class FeedbackCard
{
    private const float NoteHeight = 176; // with the gap below

    public static ViewFeedbackForm Add(Node viewport, MessageWindow messages)
    {
        var card = viewport.AddCard("Feedback", 476, lyingTop: 96, guest: new(WumbleSkins.FlowerFluff));
        card.AddTitle("Write to us", 590);
        card.AddLead("What does your child like? What is missing?", new(540, 676), lyingTop: 312);
        var room = AuthenticationConfig.IsLocal ? NoteHeight : 0;
        if (AuthenticationConfig.IsLocal)
            AddNote(card);
        var email = card.AddField("Email", At(540, 790 + room), icon: Art.Parents.MarkMail);
        var message = card.AddField("Message", At(540, 1076 + room), size: new(774, 420), hasLines: true, maxLength: 2000);
        var send = card.AddPlateButton("Send", new(774, 146), ButtonColor.Leaf, At(540, 1390 + room), !AuthenticationConfig.IsLocal ? "Send" : ViewFeedbackForm.GoesByMail ? "Open mail" : "Save", 76, isPill: true);
        var privacy = card.AddLink("Privacy policy", new(540, 1700), new(400, 80), 40, ButtonColor.SoftInk);
        LyingLayout.Of(card)
            .Put(email.Node, 664, 136 + room, 1104, 116, lip: 0)
            .Put(message.Node, 664, 276 + room, 1104, 476 - room, lip: 0)
            .PutPlate(send.Node, 664, 780, 1104, 128)
            .Put(privacy.Node, 1016, 934, 400, 76, 42);
        return card.Add(new ViewFeedbackForm
        {
            BackButton = card.AddBack(),
            EmailInputField = email,
            FeedbackInputField = message,
            MessageWindow = messages,
            PrivacyButton = privacy,
            ForwardButton = send,
        });
    }

    private static void AddNote(Node card)
    {
        var note = card.AddUi("Note", new(758, 148), At(540, 790));
        note.Add(new UiImage { Color = Color.Hex("#FFE9A8"), Radius = 44, CatchesTouches = false });
        note.AddUi("Letter", new(116), new(88, 0), new(0, 0.5f)).Add(new UiImage { Sprite = Art.Parents.IconFeedback, CatchesTouches = false });
        var (first, second) = ViewFeedbackForm.GoesByMail ? ("Your email program will open", "with this note.") : ("Your note stays on this computer.", "This version can't send messages.");
        var (upper, lower) = (AddWords(note, first, 30, ButtonColor.Ink), AddWords(note, second, -28, ButtonColor.SoftInk));
        LyingLayout.Of(card)
            .Put(note, 664, 136, 1104, 148)
            .Set(upper, new(168, 30), new(910, 64), 48)
            .Set(lower, new(168, -30), new(910, 64), 46);
    }

    private static Node AddWords(Node note, string text, float y, Color color)
    {
        var words = note.AddUi("Text", new(580, 54), new(160, y), new(0, 0.5f), new(0, 0.5f));
        words.Add(new Label { Text = text, Size = 40, MinSize = 20, Weight = color == ButtonColor.Ink ? 115 : 100, Color = color, Align = TextAlign.Left });
        return words;
    }
}
