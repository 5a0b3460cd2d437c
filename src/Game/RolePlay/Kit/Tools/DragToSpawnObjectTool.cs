/*
 * Follows one finger at a time and spawns from OnStep, so a finger that rests still goes on
 * dropping things. The touch handlers only note which finger it is and where; OnStep checks that
 * it is on the area and that the interval has passed. Letting go or stopping the tool forgets the
 * finger and hides the held object.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Things fall from the finger one after the other as long as it is on the area, such as sprinkles or dabs of icing.</summary>
public sealed class DragToSpawnObjectTool : ObjectSpawningToolBase
{
    private const float IntervalBetweenObjectsSpawn = 0.3f;
    /// <summary>
    /// Stands for no finger, so no real touch may have this id.
    /// </summary>
    private const int DefaultTouchId = -1;

    private int currentTouchId = DefaultTouchId;
    private Vector2 lastTouchPosition;
    private double nextSpawnTime;

    /// <summary>Seen at the finger while it is at work.</summary>
    public Node? Held { get; init; }

    public override void StopTool()
    {
        base.StopTool();
        LetGo(); // the finger may still be down, but nothing falls any more
    }

    protected override void SetClickListenersState(bool isListening)
    {
        // Taken off first, so that a repeated start doesn't leave two of each handler.
        InteractionDetector.OnTouchDown -= OnTouchDown;
        InteractionDetector.OnTouchMove -= OnTouchMove;
        InteractionDetector.OnTouchUp -= OnTouchUp;
        if (!isListening)
            return;
        InteractionDetector.OnTouchDown += OnTouchDown;
        InteractionDetector.OnTouchMove += OnTouchMove;
        InteractionDetector.OnTouchUp += OnTouchUp;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        LetGo();
    }

    protected override void OnStep()
    {
        // A finger that slides off the area is kept: nothing falls meanwhile, and it goes on when
        // the finger comes back.
        if (ContainsTouch() && IsTouchOnCollider())
            TrySpawnObject();
    }

    private bool ContainsTouch() => currentTouchId != DefaultTouchId;

    private bool IsTouchOnCollider() => InteractionDetector.IsOnCollider(lastTouchPosition);

    private void OnTouchDown(int touchId, Vector2 place)
    {
        // A second finger is ignored while the first is down. The spawn time is set to now, so the
        // first thing falls at the next step on the area without waiting.
        if (!ContainsTouch())
            (currentTouchId, lastTouchPosition, nextSpawnTime) = (touchId, place, Time.Now);
    }

    private void OnTouchMove(int touchId, Vector2 place)
    {
        if (touchId == currentTouchId)
            lastTouchPosition = place;
    }

    private void OnTouchUp(int touchId, Vector2 place)
    {
        if (touchId == currentTouchId)
            LetGo();
    }

    private void TrySpawnObject()
    {
        // Done before the interval is checked, so that the held object follows the finger at each
        // step and not just when something falls. It goes through Fit as the spawned things do.
        if (Held != null)
            (Held.Active, Held.WorldPosition) = (true, (Fit?.Invoke(lastTouchPosition) ?? lastTouchPosition).WithZ(0));
        if (Time.Now < nextSpawnTime)
            return;
        UpdateSpawnIntervalTimer();
        SpawnObject(lastTouchPosition);
    }

    /// <summary>
    /// Counted from now and not from when it was due, so late steps aren't made up for: due at 0.30
    /// but spawned at 0.35, the next comes at 0.65.
    /// </summary>
    private void UpdateSpawnIntervalTimer() => nextSpawnTime = Time.Now + IntervalBetweenObjectsSpawn;

    private void LetGo()
    {
        currentTouchId = DefaultTouchId;
        if (Held != null)
            Held.Active = false;
    }
}
