using static Wumbles.Art.Games.Astronaut;
using static Wumbles.Art.Games.Shared;

namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>The places, the astronaut, and its suit.</summary>
public sealed class Mission
{
    /// <summary>From behind to before: what they are made of has a place among these.</summary>
    public const int Behind = 1, Figure = 4, Thing = 8, Tool = 12;

    /// <summary>Somebody's feet in a standing rocket, seen from its own.</summary>
    public const float PassengerStands = 0.66f;

    /// <summary>From its foot to the middle about which it turns in flight, at its full size.</summary>
    public const float HalfRocket = 2.67f;

    /// <summary>Seconds after a landing: who gets out before has no feet.</summary>
    public const float UntilSteamClears = 0.9f;

    public Mission(Node scene, RolePlayScript script)
    {
        Scene = scene;
        Script = script;
        Hero = scene.AddWumbleNpc("Astronaut", WumbleSkins.FlowerFluff, height: 6.4f, order: Figure);
        Places = new(scene, Hero);
        KeepsCompany.Let(Hero);
        Hero.Node.PutShadow(default, 5, Figure - 1);
        DressBody(FigureOf(Hero));
        scene.Add(new LaterPictures { Sprites = [SuitBootLeft, SuitBootRight, SuitGloveLeft, SuitGloveRight] });
    }

    public Node Scene { get; }

    public RolePlayScript Script { get; }

    public WumbleNPCAnimator Hero { get; }

    public Places Places { get; }

    /// <summary>The sky as the rocket left it, without the rocket. None when that was skipped.</summary>
    public Snapshot? LatestSky { get; set; }

    /// <summary>What was photographed on the way.</summary>
    public Snapshot? Memory { get; set; }

    public static SkeletonRenderer FigureOf(WumbleNPCAnimator wumble) => wumble.Get<SkeletonRenderer>()!;

    /// <summary>The suit itself; gloves, boots and helmet come later.</summary>
    public static void DressBody(SkeletonRenderer figure) => figure
        .PutOn("belly", SuitBody, new(0, 364, 512, 250))
        .PutOn("arm-left", SuitSleeveLeft, new(0, 364, 128, 128))
        .PutOn("arm-right", SuitSleeveRight, new(384, 364, 128, 128));

    public static void Dress(SkeletonRenderer figure)
    {
        DressBody(figure);
        PutOnGloves(figure);
        PutOnBoots(figure);
        PutOnHelmet(figure);
    }

    public static void PutOnGloves(SkeletonRenderer figure) => figure.PutOn("arm-left", SuitGloveLeft, new(0, 430, 112, 100)).PutOn("arm-right", SuitGloveRight, new(400, 430, 112, 100));

    public static void PutOnBoots(SkeletonRenderer figure) => figure.PutOn("foot-left", SuitBootLeft, new(84, 528, 186, 112)).PutOn("foot-right", SuitBootRight, new(242, 528, 186, 112));

    /// <summary>Below the arms: no paw gets in.</summary>
    public static void PutOnHelmet(SkeletonRenderer figure) => figure.PutOn("dome", HelmetEars, new(-44, -40, 600, 520));

    /// <summary>Changes the place, with the astronaut where it is needed there; at size 0 it sits in its rocket.</summary>
    public void Enter(Node place, Vector3 hero = default, float size = 0, int order = Figure)
    {
        FigureOf(Hero).Order = order;
        Places.Enter(place, hero, size);
        Session.Current.MainCamera!.Node.Y = 0; // it may have gone up with the rocket
    }

    /// <summary>Its own point is its foot.</summary>
    /// <param name="isManned">Somebody sits at its window.</param>
    public static Node AddRocket(Node place, Vector3 foot, float scale, int order, bool isManned = true)
    {
        var rocket = place.Add("Rocket", foot);
        rocket.Scale = new(scale);
        rocket.Add("Back", new(0, 2.56f, 0)).AddParts(RocketTomato, order, "back");
        if (isManned)
        {
            var passenger = rocket.Add("Seat").AddWumble("Passenger", WumbleSkins.FlowerFluff, new(0, PassengerStands, 0), 6.4f * 0.47f, order + 1);
            Dress(passenger.Get<SkeletonRenderer>()!);
            passenger.Node.Add(new SpineCharacterIdleAnimator());
        }
        rocket.Add("Front", new(0, 2.56f, 0)).AddParts(RocketTomato, order + 2, "front");
        return rocket;
    }

    /// <summary>Its middle is that of its object, and it points to the right.</summary>
    /// <returns>What turns with its way, who sits upright all the while, and the fire behind it.</returns>
    public static (Node Hull, Node Passenger, Node Fire) AddFlyingRocket(Node flight, float size, int order)
    {
        var hull = flight.Add("Hull");
        var rocket = AddRocket(hull, new(-HalfRocket * size, 0, 0), size, order);
        rocket.Angle = -90;
        var seat = rocket.Child("Seat")!;
        (seat.Position, seat.Angle) = (new(0, 2.6f, 0), 90);
        seat.Child("Passenger")!.Position = new(0, -1.5f, 0); // or its helmet would be higher than the hull
        var fire = rocket.Put(Wumbles.Art.Games.Shared.Flame, 960, 530, 1.15f, order - 1, new(100, 10));
        fire.Add(new IdleScaleAnimation { ScaleAmount = new(0.9f, 1.25f, 1), ScaleDuration = 0.1f });
        return (hull, seat, fire);
    }

    public void Praise() => Hero.PlayReaction(NPCResponseType.GoodChoice);
}
