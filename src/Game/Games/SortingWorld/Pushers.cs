namespace Activities.SortingWorld;

/// <summary>In space, Wumbles in helmets push the boxes in from both sides, wave and fly off.</summary>
public sealed class Pushers : Component
{
    private const float Far = 15;
    private const float PushSeconds = 1.8f;
    private const int Steps = 7;
    private const float Height = 3;
    private const int Order = 18;
    private const float WaveSeconds = 1;
    private const float PackY = 0.68f;
    private const float PackScale = 0.52f;

    private static readonly (WumbleSkins Skin, int Side, WumbleSpineAnimationsMixType Push)[] crew =
        [(WumbleSkins.SpaceFluff, -1, WumbleSpineAnimationsMixType.PushRight), (WumbleSkins.StarlightFluff, 1, WumbleSpineAnimationsMixType.PushLeft)];

    private readonly List<WumbleWorldSpineController> pushers = [];

    public static Pushers Add(Node scene)
    {
        var pushers = scene.Add("Pushers").Add(new Pushers());
        foreach (var (skin, side, _) in crew)
        {
            var pusher = pushers.Node.AddWumble("Pusher", skin, new(side * Far, 0, 0), Height, Order);
            pusher.SetAttachments(WumbleAttachmentsGroupName.Astronaut);
            pusher.Node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.3f, 0.4f), Order = Order - 2 });
            var pack = pusher.Node.Add("Pack", new(0, PackY, 0)).AddParts(Art.Games.SortingWorld.AstronautPack, Order - 1);
            pack.Scale = new(PackScale);
            pack.Part(side < 0 ? "tank-right" : "tank-left").Active = false; // or it would stand before the box
            pushers.pushers.Add(pusher);
        }
        return pushers;
    }

    public IEnumerator<Wait?> Bring(IReadOnlyList<SortBox> boxes)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SpaceSlideSound"));
        for (var i = 0; i < boxes.Count; i++)
        {
            var box = boxes[i];
            box.Node.Position = box.TargetPosition + new Vector3(i < boxes.Count / 2 ? -Far : Far, 0, 0);
            box.Node.MoveXTo(box.TargetPosition.X, PushSeconds, Ease.OutSine).Play();
        }
        for (var i = 0; i < crew.Length; i++)
        {
            var (_, side, push) = crew[i];
            var box = side < 0 ? boxes[0] : boxes[^1];
            var beside = box.TargetPosition + new Vector3(side * (box.Width / 2 + 0.9f), 0.1f, 0);
            pushers[i].Node.Position = beside + new Vector3(side * Far, 0, 0);
            pushers[i].PlayRandomAnimation(push, loop: true);
            pushers[i].Node.MoveXTo(beside.X, PushSeconds, Ease.OutSine).Play();
        }
        for (var i = 0; i < Steps; i++)
        {
            foreach (var pusher in pushers)
                ParticlesPlayer.PlayParticlesSimple(Effects.Dust, pusher.Node.WorldPosition);
            yield return Wait.Seconds(PushSeconds / Steps);
        }
        for (var i = 0; i < crew.Length; i++)
        {
            var pusher = pushers[i];
            pusher.PlayRandomAnimation(WumbleSpineAnimationsMixType.Greetings, loop: false);
            pusher.Node.Part("Shadow").ScaleTo(0, 0.3f, Ease.OutQuad).Play(WaveSeconds);
            pusher.Node.HopTo(new Vector3(crew[i].Side * Far, 6, 0), 4, 1.4f, Ease.InSine).Play(WaveSeconds, onDone: () => pusher.Node.Active = false);
        }
        Run(LightJets());
        yield return Wait.Seconds(0.6f);
    }

    private IEnumerator<Wait?> LightJets()
    {
        yield return Wait.Seconds(WaveSeconds);
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/JetSound"));
        foreach (var pusher in pushers)
        {
            var pack = pusher.Node.Part("Pack");
            foreach (var part in pack.Children)
                part.Active = true;
            pack.Part("flames").ScaleTo(new Vector3(1, 1.25f, 1), 0.08f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
    }
}
