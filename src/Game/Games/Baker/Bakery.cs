using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The rooms, the baker, and the cake that becomes something in them.</summary>
public sealed class Bakery
{
    /// <summary>From behind to before: what they are made of has a place among these.</summary>
    public const int Furniture = 1, Back = 2, Inside = 3, Front = 6, Tool = 8, Tray = 12, OnTray = 13;

    private readonly AudioPlayerFunctionality sneezing = "characters/Sneeze";
    private readonly Node[] rooms;
    private readonly Skin workClothes;
    private readonly Skin ovenClothes;

    public Bakery(Node scene, RolePlayScript script)
    {
        Script = script;
        Shop = AddRoom(BgBakery);
        StirTable = AddRoom(BgStir);
        Kitchen = AddRoom(BgKitchen, hasCounter: false);
        PartyTable = AddRoom(BgParty);
        rooms = [Shop, StirTable, Kitchen, PartyTable];
        Served = PartyTable.Add("Served", Props.At(960, 950));
        Standing = Served.Add("On the stand", new(0, 2.08f, 0));
        Plate = Standing.Add("Plate");
        Plate.Add(new TreeRenderer { Order = Inside });
        Crumb = AddEdible("Crumb");
        Eaten = AddEdible("Eaten");
        Cake = Eaten.Add("Cake");
        Sweets = Standing.Add("Sweets");
        Sweets.Add(new TreeRenderer { Order = Inside });

        Baker = scene.AddWumbleNpc("Baker", WumbleSkins.OrangeFluff, height: 6.4f);
        KeepsCompany.Let(Baker);
        var figure = Baker.Get<SkeletonRenderer>()!;
        Dress(figure);
        workClothes = figure.Skeleton.Skin;
        scene.Add(new LaterPictures { Sprites = [MittLeft, MittRight, DustFlour, DustCocoa, Puff] });
        ovenClothes = figure.PutOn("arm-left", MittLeft).PutOn("arm-right", MittRight).Skeleton.Skin;
        Enter(Shop);

        Node AddEdible(string name)
        {
            var node = Standing.Add(name);
            node.Add(new TreeRenderer { Order = Inside });
            node.Add(new CutOut { IsEnabled = false });
            return node;
        }

        Node AddRoom(DrawingName backdrop, bool hasCounter = true)
        {
            var room = scene.Add($"{backdrop}");
            room.AddBackdrop(backdrop);
            if (hasCounter)
                room.AddTable(backdrop, Furniture); // the baker stands behind it, but before the wall
            return room;
        }
    }

    /// <summary>Behind the bowl, with room for the hat.</summary>
    public static Vector3 AtStirTable { get; } = Props.At(960, 468);

    public RolePlayScript Script { get; }

    /// <summary>Today it is a chocolate cake.</summary>
    public bool HasCocoa { get; } = Session.Current.Random.Next(2) == 0;

    /// <summary>Today's icing, never brown on brown. Its colour is for what is drawn in white.</summary>
    public (DrawingName Coat, Color Color) Icing { get; } = Session.Current.Random.Pick<(DrawingName, Color)>(
        [(IcingThickRose, Palette.Rose), (IcingThickLagoon, Palette.Lagoon), (IcingThickPlum, Palette.Plum), (IcingThickCream, Color.Hex("#FFE7BB"))]);

    public DrawingName BareCake => HasCocoa ? CakePlainCocoa : CakePlain;

    /// <summary>In the tin.</summary>
    public DrawingName Batter => HasCocoa ? Cake1RawCocoa : Cake1Raw;

    public Node Shop { get; }

    public Node StirTable { get; }

    public Node Kitchen { get; }

    public Node PartyTable { get; }

    /// <summary>The cake on its stand.</summary>
    public Node Served { get; }

    /// <summary>The cake with all that is on it. Its place is the middle of the cake's foot.</summary>
    public Node Standing { get; }

    /// <summary>What lies on the stand beside the cake.</summary>
    public Node Plate { get; }

    /// <summary>What the cake is like inside. Pictures on it that erase are bites, as on the next.</summary>
    public Node Crumb { get; }

    /// <summary>What is left of the cake's outside.</summary>
    public Node Eaten { get; }

    /// <summary>The whole cake in its coat.</summary>
    public Node Cake { get; }

    /// <summary>All that the child has put on it.</summary>
    public Node Sweets { get; }

    public WumbleNPCAnimator Baker { get; }

    public static void Dress(SkeletonRenderer figure) => figure.TakeOff("tuft").TakeOff("top").PutOn("belly", ApronLagoon).PutOn("belly", Scarf).PutOn("helmet", Hat, new(96, -72, 319, 273));

    /// <summary>Changes the room, and brings the baker to its place there.</summary>
    public void Enter(Node room)
    {
        foreach (var other in rooms)
            other.Active = other == room;
        var (place, size) = room == Shop ? (Props.At(352, 930), 1.1f) : room == StirTable ? (AtStirTable, 0.64f) : room == Kitchen ? (Props.At(380, 1014), 1.2f) : (Props.At(250, 880), 0.98f);
        Baker.Node.WorldPosition = place;
        Baker.Node.Scale = new(size);
        var figure = Baker.Get<SkeletonRenderer>()!;
        figure.Skeleton.SetSkin(room == Kitchen ? ovenClothes : workClothes);
        figure.Order = room == Kitchen ? Back : 0; // before the oven, but behind a table
    }

    /// <summary>Powder flies up and stays on the baker's face, until the next room.</summary>
    public void Dust(DrawingName powder)
    {
        Baker.Get<SkeletonRenderer>()!.PutOn("cheeks", powder);
        Blow(Baker.Node.WorldPosition + new Vector3(1.2f, 3, 0), default);
    }

    public void Sneeze()
    {
        ShutEyes();
        Baker.Node.PunchAngles(new(0, 0, 5), 0.8f, 2).Play();
        sneezing.Play();
        Blow(Baker.Node.WorldPosition + new Vector3(1.4f, 2.4f, 0), new(1.6f, 0.2f, 0));
    }

    /// <summary>For a moment.</summary>
    public void ShutEyes()
    {
        const int Face = (int)SpineAnimationTrack.Emotion;
        Baker.SpineController.TryPlayAnimation(Face, "EyesShut", loop: false, () => Baker.SpineController.SetEmptyAnimation(Face, 0.15f));
    }

    /// <summary>Says it now, whoever speaks.</summary>
    public static void Announce(string line) => new VoiceoverFunctionality(ActivityName.Professions_Baker, line).Play(forcePlay: true);

    public void Praise() => Baker.PlayReaction(NPCResponseType.GoodChoice);

    /// <summary>A little cloud.</summary>
    public void Blow(Vector3 place, Vector3 way, float size = 1)
    {
        var cloud = Baker.Node.Parent!.Add("Puff", place);
        cloud.Scale = new(0.4f * size);
        var picture = cloud.Add(new SpriteRenderer { Sprite = Puff, Order = Tool });
        cloud.Wake();
        Motion.Together(cloud.ScaleTo(1.2f * size, 0.8f, Ease.OutSine), cloud.MoveTo(place + way, 0.8f, Ease.OutSine), picture.FadeTo(0, 0.8f, Ease.InQuad)).Play(cloud.Destroy);
    }
}
