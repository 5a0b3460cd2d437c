using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// Finds the step that follows: the first that is ready below the one that ended, then in its later siblings, then in those of its
/// parent. It climbs no higher, and not over a <see cref="FirstActionStarter"/>.
/// </summary>
public sealed class ActionStartFunctionality
{
    public bool StartNextActionOnComplete { get; set; } = true;

    public bool IgnoreNextActionInChildren { get; init; }

    public bool IgnoreNextActionInParent { get; init; }

    /// <summary>Starts as well, after the next one.</summary>
    public ActionBase? CustomActionToStart { get; init; }

    public void DisableNextActionStartOnComplete() => StartNextActionOnComplete = false;

    public void TryStartNextAction(ActionBase current)
    {
        if (StartNextActionOnComplete && TryGetNextAction(current, out var next))
            next.StartOrLeaveOut();
    }

    public void TryStartCustomAction()
    {
        if (CustomActionToStart.Exists())
            CustomActionToStart.StartOrLeaveOut();
    }

    public bool TryGetNextAction(ActionBase current, [NotNullWhen(true)] out ActionBase? next)
    {
        var node = current.Node;
        next = IgnoreNextActionInChildren ? null : FirstReady(node, except: current);
        next ??= FirstReadyAfter(node);
        if (!IgnoreNextActionInParent && node.Parent is { } parent && parent.Get<FirstActionStarter>() == null)
            next ??= FirstReadyAfter(parent);
        return next != null;
    }

    /// <summary>Something would have come before it.</summary>
    public static bool IsPreviousSiblingActionExist(Node transform)
    {
        for (var i = transform.Index - 1; i >= 0; i--)
        {
            if (IsActionReadyToBeStarted(transform.Parent!.Children[i].AllBelow<ActionBase>().FirstOrDefault()))
                return true;
        }
        return false;
    }

    public static bool IsActionReadyToBeStarted([NotNullWhen(true)] ActionBase? action) => action != null && action.IsActionReadyToBeStarted();

    public static ActionBase? FirstReady(Node node, ActionBase? except = null)
    {
        foreach (var action in node.AllBelow<ActionBase>())
        {
            if (action != except && action.IsActionReadyToBeStarted())
                return action;
        }
        return null;
    }

    private static ActionBase? FirstReadyAfter(Node node)
    {
        if (node.Parent is not { Parent: not null } parent)
            return null; // what lies side by side in the scene itself are scripts of their own
        for (var i = node.Index + 1; i < parent.Children.Count; i++)
        {
            if (FirstReady(parent.Children[i]) is { } action)
                return action;
        }
        return null;
    }
}
