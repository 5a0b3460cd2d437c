using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

internal static class FeedbackCard
{
    public static ViewFeedbackForm Add(Node viewport, MessageWindow messages)
    {
        var card = viewport.AddCard("Feedback", 476, guest: new(WumbleSkins.FlowerFluff));
        card.AddTitle("Write to us", 590);
        card.AddLine("What does your child like? What is missing?", new(540, 676), 800, 40, ButtonColor.PaleInk, TextAlign.Center);
        return card.Add(new ViewFeedbackForm
        {
            BackButton = card.AddBack(),
            ShouldClearOnFocus = true,
            EmailInputField = card.AddField("Email", At(540, 800), icon: Art.Parents.MarkMail),
            FeedbackInputField = card.AddField("Message", At(540, 1096), size: new(774, 420), hasLines: true, maxLength: 2000),
            MessageWindow = messages,
            PrivacyButton = card.AddLink("Privacy policy", new(540, 1640), new(400, 80), 40, ButtonColor.PaleInk),
            ForwardButton = card.AddPlateButton("Send", new(774, 146), ButtonColor.Leaf, At(540, 1440), "Send", 76, isPill: true),
        });
    }
}
