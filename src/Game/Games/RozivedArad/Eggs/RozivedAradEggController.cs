/*
 * Drives a letter's round from the first swarm to the arrival of the big egg. StartLevel clears
 * the last round and starts the updates; then OnStep advances the timers, asks the spawner for
 * eggs, moves them and sends back those out of view. Letter eggs that are hit raise eggsClicked,
 * and once it reaches eggCountToClick, SpawnNext brings in the boss instead of another egg. When
 * the boss reaches its place the updates end, and the boss egg carries on by itself. SetSpeed has
 * to be called as well, since the moving speeds start at 0.
 */
using Activities.Toolkit;

namespace Activities.RozivedArad;

/// <summary>Lets eggs come and drift past, counts those that were hit, and brings in the big one at the end.</summary>
public sealed class RozivedAradEggController : Component, IStoppableClass
{
    private const int EggsToClickPerLevel = 10; // with the big egg, a minute for a small child
    private const int EggCountVariationPerLevel = 2;
    private const float FirstRainbowEggDelay = 8;
    private const float RainbowEggSpawnDelayOnClick = 18;
    private const float RainbowEggSpawnDelayRandomization = 3;
    private const int EggsLeftToNotSpawnInRainbow = 4;
    private const int EggsClickedToSpawnInRainbow = 3;

    private const float IntroDuration = 0.45f;
    private const float IntroSpawnDelayMin = 0.08f;
    private const float IntroSpawnDelayMax = 0.13f;
    private const float IntroMovingSpeed = 24;
    private const float IntroRateScaleStart = 2;
    private const float IntroRateScaleEnd = 1;

    // Eggs come not quite a second apart, as every third one finds no room and waits another time.
    private const float SpawnDelayMin = 0.4f;
    private const float SpawnDelayMax = 0.9f;
    private const float SideMovingSpeed = 3;
    private const float UpMovingSpeed = 3.85f;
    private const float MoveSpeedMinRef = 1.5f;
    private const float MoveSpeedMaxRef = 5;
    private const float SpawnRateAtMin = 0.8f;
    private const float SpawnRateAtMax = 1.6f;
    private const int FewEggs = 2;
    private const float EmptySkyRate = 2; // for quick children who have shot nearly all of them

    private const float BossStartPosOffset = 3; // from the right edge
    private const float BeyondView = 1;

    /// <summary>From here on eggs make way for the plane: those above go up, between the buttons and the bar, the others down.</summary>
    private static readonly Vector2 movingToSidesPos = new(-1.1f, 0.6f);

    private static readonly Vector3 bossGameplayPos = new(4.2f, -0.35f, 0);

    /// <summary>
    /// Collects eggs during the loop in MoveSmallEggs and is empty again after it; kept as a field
    /// so that no list is made each step.
    /// </summary>
    private readonly List<RozivedAradSmallEgg> gone = [];
    private Action onBossEggClicked = null!;
    private Action stopBackground = null!;
    private RozivedAradGameplaySettings currentGameplaySettings = null!;
    private ScaledIntervalTimer spawnTimerScaled;
    private Rect view;
    private bool bossSpawnedIn;
    private bool updateEggs;
    private bool playingIntro;
    private int eggsClicked;
    /// <summary>
    /// Starts above 0 so that Progress can be read before the first level without dividing by zero.
    /// </summary>
    private int eggCountToClick = EggsToClickPerLevel;
    private float introTimer;
    private float currentBaseInterval;
    private float spawnRateScale = 1;
    private float spawnRainbowEggTimer;
    private float adaptiveSideMovingSpeed;
    private float adaptiveUpMovingSpeed;

    public required RozivedAradEggSpawner EggSpawner { get; init; }

    public required RozivedAradBossEgg BossEggController { get; init; }

    public bool Stopped { get; set; }

    /// <summary>How much of the letter is done.</summary>
    public float Progress => Math.Min((float)eggsClicked / eggCountToClick, 1);

    private float MovingSpeed => playingIntro ? IntroMovingSpeed : adaptiveSideMovingSpeed;

    /// <summary>
    /// Draws anew at each reading: 8 seconds plus up to 3 more.
    /// </summary>
    private float RainbowEggSpawnDelay => FirstRainbowEggDelay + Session.Random.Range(0, RainbowEggSpawnDelayRandomization);

    /// <param name="audioClip">Said between a letter's sound and its word.</param>
    public void Init(SoundClip? audioClip, Action onLevelComplete)
    {
        BossEggController.Init(audioClip, onLevelComplete);
        spawnRainbowEggTimer = RainbowEggSpawnDelay;
    }

    /// <param name="onBasicEggClick">Empty or with the letter.</param>
    public void StartLevel(RozivedAradGameplaySettings settings, Action<RozivedAradSmallEgg> onBasicEggClick, Action<RozivedAradSmallEgg> onRainbowEggClicked, Action onBossEggClick, Action stopBackground)
    {
        (currentGameplaySettings, onBossEggClicked, this.stopBackground) = (settings, onBossEggClick, stopBackground);
        // Comes before the new values are set, as it also resets the count and switches the boss
        // off. Updates stay off until the last line of this method.
        Clear();
        (introTimer, playingIntro) = (0, true);
        spawnTimerScaled.Reset();
        currentBaseInterval = Session.Random.Range(IntroSpawnDelayMin, IntroSpawnDelayMax);
        eggCountToClick = EggsToClickPerLevel + Session.Random.Range(0, EggCountVariationPerLevel + 1);
        view = Session.MainCamera!.WideView; // nothing may appear or vanish in sight
        EggSpawner.CacheValues(view.Right);
        EggSpawner.StartLevel(settings, egg =>
        {
            // Empty eggs are reported but not counted. The count goes up before the callback, so
            // Progress is already right when the callback reads it.
            if (!egg.IsEmptyEgg)
                eggsClicked++;
            onBasicEggClick(egg);
        }, onRainbowEggClicked);
        updateEggs = true;
    }

    /// <summary>No egg is left from the letter before.</summary>
    public void Clear()
    {
        updateEggs = bossSpawnedIn = false;
        eggsClicked = 0;
        EggSpawner.ClearEggs();
        BossEggController.Node.Active = false;
    }

    public void AnimateOutEggs() => EggSpawner.AnimateOutEggs();

    public void SetSpeed(float newSpeed)
    {
        adaptiveSideMovingSpeed = newSpeed;
        // Both speeds grow by the same factor, so eggs turn aside at the same slant however fast
        // they are: 3 gives 3.85, and 1.5 gives 1.925.
        adaptiveUpMovingSpeed = UpMovingSpeed * newSpeed / SideMovingSpeed;
        // PlayIntro sets the rate itself in each step of the intro, so a change here would be
        // lost. Afterwards a speed of 3 gives about 1.14, and speeds outside 1.5 to 5 stay at 0.8
        // or 1.6.
        if (!playingIntro)
            spawnRateScale = Maths.Lerp(SpawnRateAtMin, SpawnRateAtMax, Math.Clamp(Maths.InverseLerp(MoveSpeedMinRef, MoveSpeedMaxRef, newSpeed), 0, 1));
    }

    public void SetGameMode(RozivedAradGameMode mode)
    {
        // Puts the next rainbow egg off by 18 seconds, counted from the start of the rainbow mode.
        if (mode == RozivedAradGameMode.RainbowMode)
            spawnRainbowEggTimer = RainbowEggSpawnDelayOnClick;
    }

    protected override void OnStep()
    {
        if (!updateEggs || Stopped)
            return;
        PlayIntro();
        spawnRainbowEggTimer -= Time.Delta;
        // With fewer than two eggs to tap in sight, time runs twice as fast for the timer, so the
        // next egg comes sooner.
        spawnTimerScaled.Tick(Time.Delta, spawnRateScale * (CountEggsInSight() < FewEggs ? EmptySkyRate : 1));
        if (spawnTimerScaled.ConsumeIfReady(currentBaseInterval))
            SpawnNext();
        MoveSmallEggs();
        if (BossEggController.Node.Active)
            MoveBossEgg();
    }

    /// <summary>A swarm at the beginning, so that there is something to do at once.</summary>
    private void PlayIntro()
    {
        if (!playingIntro)
            return;
        introTimer += Time.Delta;
        var t = Math.Clamp(introTimer / IntroDuration, 0, 1);
        // Eases the rate from 2 down to 1, slowly at both ends: a quarter of the way through it is
        // still about 1.84, halfway 1.5.
        spawnRateScale = Maths.Lerp(IntroRateScaleStart, IntroRateScaleEnd, t * t * (3 - 2 * t));
        playingIntro = introTimer < IntroDuration;
    }

    private int CountEggsInSight()
    {
        var eggs = EggSpawner.ActiveEggs;
        var count = 0;
        for (var i = 0; i < eggs.Count; i++) // each step, so without garbage
        {
            // Eggs still beyond the right edge do not count, as nobody can tap them yet.
            if (eggs[i].CanBeClicked && eggs[i].HitPoint.X < view.Right)
                count++;
        }
        return count;
    }

    private void SpawnNext()
    {
        // The goal is checked only when the timer is due, so the boss may follow the last hit a
        // moment later.
        if (eggsClicked >= eggCountToClick)
        {
            BringInBossEgg();
            return;
        }
        // Without room nothing is spawned and the interval stays as it was, so the next try comes
        // after the same wait.
        if (!EggSpawner.FindRoom())
            return;
        // With a goal of 10, a rainbow egg can come after 3, 4 or 5 hits. Outside that span the
        // timer just runs on below zero, and the egg comes as soon as the hits allow it.
        if (spawnRainbowEggTimer <= 0 && eggCountToClick - eggsClicked > EggsLeftToNotSpawnInRainbow && eggsClicked >= EggsClickedToSpawnInRainbow)
        {
            spawnRainbowEggTimer = RainbowEggSpawnDelay;
            EggSpawner.SpawnRainbowEgg();
        }
        else
        {
            EggSpawner.SpawnInBasicEgg();
        }
        currentBaseInterval = playingIntro ? Session.Random.Range(IntroSpawnDelayMin, IntroSpawnDelayMax) : Session.Random.Range(SpawnDelayMin, SpawnDelayMax);
    }

    private void MoveSmallEggs()
    {
        var eggs = EggSpawner.ActiveEggs;
        var upMovingSpeed = adaptiveUpMovingSpeed * view.Height / Session.MainCamera!.View.Height; // in high windows, too, they leave beside the buttons
        for (var i = 0; i < eggs.Count; i++)
        {
            var egg = eggs[i];
            if (!egg.ShouldMove)
                continue;
            var place = egg.Node.WorldPosition;
            var up = 0f;
            if (place.X <= movingToSidesPos.X)
            {
                egg.TryStoppingEggFloating();
                egg.Passing.IsEnabled = true;
                // The side is chosen again in each step but does not flip: an egg above 0.6 only
                // rises from there, and one at or below it only sinks.
                up = place.Y > movingToSidesPos.Y ? upMovingSpeed : -upMovingSpeed;
            }
            egg.Node.WorldPosition = place + new Vector3(-MovingSpeed, up, 0) * Time.Delta;
            // Eggs leave over the top or the bottom. The left edge needs no check, because every
            // egg that gets as far as -1.1 is also moving up or down.
            if (egg.HitPoint.Y > view.Top + BeyondView || egg.HitPoint.Y < view.Y - BeyondView)
                gone.Add(egg);
        }
        // Returning an egg takes it out of the list that the loop above walks by index, which
        // would make the loop skip the next one.
        foreach (var egg in gone)
            EggSpawner.ReturnBasicEgg(egg);
        gone.Clear();
    }

    private void BringInBossEgg()
    {
        // SpawnNext comes here again each time the timer is due while the boss flies in; a second
        // start would throw it back to the right edge.
        if (bossSpawnedIn)
            return;
        bossSpawnedIn = true;
        BossEggController.Node.Active = true;
        BossEggController.Node.WorldPosition = bossGameplayPos with { X = view.Right + BossStartPosOffset };
        BossEggController.StartFlyIn(currentGameplaySettings, onBossEggClicked);
    }

    private void MoveBossEgg()
    {
        if (BossEggController.Node.WorldPosition.X > bossGameplayPos.X)
        {
            // The boss is slid by hand at the pace of the small eggs, at the height of
            // bossGameplayPos. CenterTheEggPosition takes over with a tween on arrival.
            BossEggController.Node.X -= MovingSpeed * Time.Delta;
            return;
        }
        // Makes the arrival happen once, as OnStep does nothing more until the next StartLevel.
        updateEggs = false;
        AnimateOutEggs();
        BossEggController.CenterTheEggPosition();
        stopBackground();
    }
}
