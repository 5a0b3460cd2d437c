/*
 * Makes one entry for each animation name; the cast to Mix goes by number, so both enums must keep
 * matching values.
 */
using Mix = Activities.Tracing.TracingNumberSpineAnimationsMixType;
using Name = Activities.Tracing.TracingNumberSpineAnimationName;

namespace Activities.Tracing;

public sealed class TracingNumberAnimationsDataset : SpineAnimationsDataset<Mix, Name>
{
    public TracingNumberAnimationsDataset() => AnimationsData = [.. Enum.GetValues<Name>().Select(static name => Mixed((Mix)name, name))];
}
