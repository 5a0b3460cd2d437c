using Wumbles.Sdk;

namespace Wumbles;

/// <summary>What the program opens first.</summary>
public static class Start
{
    public static void Game(Session session)
    {
        Services.Start(session);
        session.Open("Meadow", static scene =>
        {
            scene.Add("Camera").Add(new Camera());
            scene.Add("Meadow").Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });
            scene.Add("Wumble", new(0, -1.5f, 0)).Add(new SpriteRenderer { Sprite = Art.Wumble });
            for (var i = 0; i < 5; i++)
            {
                var apple = scene.Add("Apple", new(-6 + i * 3, 2, 0));
                apple.Add(new SpriteRenderer { Sprite = Art.Foods.Apple });
                apple.Angle = i * 20;
            }
        });
    }
}
