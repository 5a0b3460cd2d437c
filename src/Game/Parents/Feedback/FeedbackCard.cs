/*
 * Lays out the feedback card for one of three cases: notes are sent, handed to the parent's mail
 * program, or kept on this computer. Add reads the case from ViewFeedbackForm's static properties,
 * builds the fields and buttons, gives each an upright place and a lying one, and passes them to a
 * new ViewFeedbackForm. ArrangeNotes replaces the places when notes are kept, since the email
 * field is hidden and a button to open them joins in.
 */
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using Subscription.Auth;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the card to write on. It says what becomes of the note.</summary>
internal static class FeedbackCard
{
    /// <summary>
    /// The note is 148 high, which leaves a gap of 28.
    /// </summary>
    private const float NoteHeight = 176; // with the gap below

    public static ViewFeedbackForm Add(Node viewport, MessageWindow messages)
    {
        var staysHere = ViewFeedbackForm.StaysHere;
        var card = viewport.AddCard("Feedback", 476, lyingTop: 96, guest: new(WumbleSkins.FlowerFluff));
        card.AddTitle(staysHere ? "Your notes" : "Write to us", 590);
        card.AddLead("What does your child like? What is missing?", new(540, 676), lyingTop: 312);
        // Moves down what follows the note: upright, the email field goes from 790 to 966. Lying,
        // the message field starts lower and shrinks by the same amount, so it ends at 752 either
        // way (276 + 476 or 452 + 300).
        var room = AuthenticationConfig.IsLocal ? NoteHeight : 0;
        var note = AuthenticationConfig.IsLocal ? AddNote(card) : null;
        var email = card.AddField("Email", At(540, 790 + room), icon: Art.Parents.MarkMail);
        // Hidden but still built, because the view requires the field and reads its text.
        email.Node.Active = !staysHere;
        var message = card.AddField("Message", At(540, 1076 + room), size: new(774, 420), hasLines: true, maxLength: 2000);
        var send = card.AddPlateButton("Send", new(774, 146), ButtonColor.Leaf, At(540, 1390 + room), staysHere ? "Keep it" : ViewFeedbackForm.GoesByMail ? "Open mail" : "Send", 76, isPill: true);
        // Null unless notes are kept; the view tells by this which success to show.
        var notes = staysHere ? AddNotesButton(card) : null;
        var privacy = card.AddLink("Privacy policy", new(540, 1700), new(400, 80), 40, ButtonColor.SoftInk);
        var layout = LyingLayout.Of(card).Put(privacy.Node, 1016, 934, 400, 76, 42);
        // Notes are kept only when sign-in is local, and then the note was built as well, so
        // neither is null here.
        if (staysHere)
            ArrangeNotes(layout, message.Node, note!, notes!.Node, send.Node);
        else
            layout.Put(email.Node, 664, 136 + room, 1104, 116, lip: 0).Put(message.Node, 664, 276 + room, 1104, 476 - room, lip: 0).PutPlate(send.Node, 664, 780, 1104, 128);
        return card.Add(new ViewFeedbackForm
        {
            BackButton = card.AddBack(),
            EmailInputField = email,
            FeedbackInputField = message,
            MessageWindow = messages,
            PrivacyButton = privacy,
            ForwardButton = send,
            NotesButton = notes,
            Letter = note?.Child("Letter"),
        });
    }

    /// <summary>Without a field for an address there is more room to write. What was kept can be opened as soon as there is any.</summary>
    private static void ArrangeNotes(LyingLayout layout, Node message, Node note, Node notes, Node send)
    {
        (message.Rect!.Offset, message.Rect.SizeDelta) = (At(540, 940), new(774, 440));
        // These replace the upright places from Add. The note now sits below the message instead
        // of above it.
        note.Rect!.Offset = At(540, 1260);
        send.Rect!.Offset = At(540, 1430);
        notes.Rect!.Offset = At(540, 1590);
        // The last line runs from 664 to 1768: the notes button takes 664 to 1264, the send button
        // 1296 to 1768.
        layout.Put(message, 664, 152, 1104, 452, lip: 0)
            .Put(note, 664, 632, 1104, 148)
            .Put(notes, 664, 812, 600, 118, lip: 10)
            .PutPlate(send, 1296, 812, 472, 112)
            .Do(isLying =>
            {
                // Looked up each time the layout is arranged, so the button can appear after the
                // first note is kept.
                notes.Active = ViewFeedbackForm.HasNotes;
                if (isLying && !notes.Active) // alone on its line, it fills that
                    (send.Rect!.Offset, send.Rect.SizeDelta) = (new(256, send.Rect.Offset.Y), new(1104, send.Rect.SizeDelta.Y));
            });
    }

    private static AnimatableButton AddNotesButton(Node card)
    {
        // It gets its place only in ArrangeNotes.
        var row = card.AddRow("Notes", new(774, 138), default);
        row.AddUi("Icon", new(84), new(90, 6), new(0, 0.5f)).Add(new UiImage { Sprite = Art.Parents.IconFolder, CatchesTouches = false });
        row.AddUi("Text", new(430, 80), new(54, 6)).Add(new Label { Text = "Open my notes", Size = 56, MinSize = 30, Weight = 112, Color = ButtonColor.Ink });
        return row.Add(new AnimatableButton { ScaleDownMultiplier = 0.96f });
    }

    private static Node AddNote(Node card)
    {
        var note = card.AddUi("Note", new(758, 148), At(540, 790));
        note.Add(new UiImage { Color = Color.Hex("#FFE9A8"), Radius = 44, CatchesTouches = false });
        // The note is built only for local sign-in, so these two cases are enough.
        var (first, second) = ViewFeedbackForm.GoesByMail ? ("Your email program will open", "with this note.") : ("Your note stays on this computer,", "in the file feedback.txt.");
        var (upper, lower) = (AddWords(note, first, 30), AddWords(note, second, -28));
        // Add finds this node by its name and gives it to the view, which makes it fly.
        note.AddUi("Letter", new(116), new(88, 0), new(0, 0.5f)).Add(new UiImage { Sprite = Art.Parents.IconFeedback, CatchesTouches = false });
        LyingLayout.Of(card)
            .Put(note, 664, 136, 1104, 148)
            .Set(upper, new(168, 30), new(910, 64), 48)
            .Set(lower, new(168, -30), new(910, 64), 48);
        return note;
    }

    private static Node AddWords(Node note, string text, float y)
    {
        var words = note.AddUi("Text", new(580, 54), new(160, y), new(0, 0.5f), new(0, 0.5f));
        words.Add(new Label { Text = text, Size = 40, MinSize = 20, Weight = 105, Color = ButtonColor.Ink, Align = TextAlign.Left });
        return words;
    }
}
