namespace Wumbles.Analytics;

/// <summary>Reports under one keyword.</summary>
public interface IGetEventKeyword
{
    EventKeyword GetEventKeyword { get; }
}

public sealed class BaseActivityAnalyticsTracker : IGetEventKeyword
{
    public EventKeyword GetEventKeyword => EventKeyword.Engagement;
}

/// <summary>What is chosen on the landing screen, each choice once for each installation.</summary>
public sealed class LandingScreenAnalyticsTracker : IGetEventKeyword
{
    public EventKeyword GetEventKeyword => EventKeyword.LandingScreen;

    public void TrackYearSelection(string year) =>
        AnalyticsTracker.TrackEventOnce("YearSelected_" + year, GetEventKeyword, "Year", year, null);

    public void TrackSkillSelection(string skill) =>
        AnalyticsTracker.TrackEventOnce("SkillSelected_" + skill, GetEventKeyword, "Skill", skill, null);
}
