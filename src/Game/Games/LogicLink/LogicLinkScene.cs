/*
 * Assembles the activity with the Easy data, then calls AddWorkshop, which needs the frame and
 * parts controller in place.
 */
namespace Activities.LogicLink;

public static class LogicLinkScene
{
    public static void Build(Node scene) => scene.Add("Activity").Add(new LogicLinkActivityManager
    {
        Frame = ActivityFrame.Add(scene),
        ActivityData = LogicLinkActivityData.Easy(),
        PartsController = scene.Add("Parts").Add(new LogicLinkPartsController()),
    }).AddWorkshop(scene);
}
