namespace Activities;

/// <summary>
/// One part of a game, such as counting or weighing. While it runs its object shows and the camera comes nearer.
/// </summary>
public abstract class ActivityPartBase<T> : Component where T : struct, Enum
{
    private const float ZoomTolerance = 0.1f;
    private const float ZoomDuration = 0.34f;
    private const float CameraMoveTolerance = 0.1f;
    private const float CameraMoveDuration = 0.34f;

    /// <summary>All parts of a game share one camera: each goes on from what the part before it began.</summary>
    private sealed class SharedCamera
    {
        public Camera? Camera;
        public float InitZoom;
        public Vector3 InitPosition;
        public Tween Zoom;
        public Tween Move;

        public SharedCamera() => Session.Current.SceneUnloaded += _ => Camera = null;
    }

    private Action<ActivityPartBase<T>>? onCompleted;

    /// <summary>Shown while the part runs.</summary>
    public Node? PartObject { get; set; }

    /// <summary>How much less of the world is seen meanwhile, in half heights.</summary>
    public float AdditionalCameraZoom { get; init; }

    public T PartType { get; init; }

    public bool ResetCameraZoomOnComplete { get; init; } = true;

    public bool DisablePartObjectOnComplete { get; set; } = true;

    /// <summary>Helps who hesitates or errs, from <see cref="Begin"/> to <see cref="Complete"/>.</summary>
    public IdleHint Hint { get; set; } = new();

    public int MistakesCount
    {
        get;
        protected set
        {
            if (value > field)
                Hint.NoteMistake();
            field = value;
        }
    }

    /// <summary>The number of its announcement. Without one it is its place in the game; parts that come only now and then need their own.</summary>
    public int? Topic { get; init; }

    /// <summary>From 0 to 1. Each thing that the child gets right moves the progress bar and lets the hand wait.</summary>
    public float Progress
    {
        get;
        protected set
        {
            field = value;
            Hint.NoteProgress();
            OnProgress?.Invoke();
        }
    }

    public event Action? OnProgress;

    public virtual bool IsCompleted { get; private set; }

    public bool InProgress { get; private set; }

    public bool PartObjectEnabled
    {
        get => PartObject is { Active: true };
        set
        {
            if (PartObject.Exists())
                PartObject.Active = value;
        }
    }

    protected Camera MainCam => Session.MainCamera ?? throw new InvalidOperationException($"{this} needs a camera in its scene.");

    /// <summary>As it was when the first part began, so that zooms never add up.</summary>
    protected float InitCamZoom => View.InitZoom;

    protected Vector3 InitCamPosition => View.InitPosition;

    private SharedCamera View
    {
        get
        {
            var view = Session.Get<SharedCamera>();
            if (view.Camera != MainCam)
                (view.Camera, view.InitZoom, view.InitPosition) = (MainCam, MainCam.Size, MainCam.Node.WorldPosition);
            return view;
        }
    }

    /// <summary>Before the first part of the game begins.</summary>
    public virtual void Initialize()
    {
    }

    public virtual void Begin(Action<ActivityPartBase<T>> onPartCompleted)
    {
        onCompleted = onPartCompleted;
        InProgress = true;
        IsCompleted = false;
        PartObjectEnabled = true;
        if (Hint.Node == null)
            Node.Add(Hint);
        Hint.IsEnabled = true;
        ZoomCamera();
    }

    /// <summary>The child has finished the part. Counts once for each time it begins.</summary>
    public virtual void Complete()
    {
        if (!InProgress)
            return;
        InProgress = false;
        Hint.IsEnabled = false;
        if (DisablePartObjectOnComplete)
            HidePartObject();
        if (ResetCameraZoomOnComplete)
            ResetCameraZoom();
        IsCompleted = true;
        onCompleted?.Invoke(this);
    }

    /// <summary>At once, unless a game lets its things leave in their own way.</summary>
    protected virtual void HidePartObject() => PartObjectEnabled = false;

    protected virtual void ZoomCamera() => AnimateCameraSize(InitCamZoom - AdditionalCameraZoom, Ease.InSine);

    protected virtual void ResetCameraZoom() => AnimateCameraSize(InitCamZoom, Ease.OutSine);

    protected virtual void MoveCamera(Vector3 offset) => AnimateCameraPosition(InitCamPosition + offset, Ease.OutSine);

    protected virtual void ResetCameraPosition() => AnimateCameraPosition(InitCamPosition, Ease.OutSine);

    protected void AnimateCameraSize(float target, Ease ease)
    {
        var camera = MainCam;
        if (MathF.Abs(camera.Size - target) < ZoomTolerance && !View.Zoom.IsRunning)
            return;
        NodeMotions.Between(camera, ZoomDuration, ease, () => camera.Size, target, size => camera.Size = size).Play(ref View.Zoom);
    }

    protected void AnimateCameraPosition(Vector3 target, Ease ease)
    {
        if (Vector3.Distance(MainCam.Node.WorldPosition, target) < CameraMoveTolerance && !View.Move.IsRunning)
            return;
        MainCam.Node.MoveWorldTo(target, CameraMoveDuration, ease).Play(ref View.Move);
    }
}
