using Zudadezadar;

namespace Wumbles.Playground;

/// <summary>What stages hand on, and copies.</summary>
internal static class PlaceKitMemory
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
        Node[] lamps = [.. Enumerable.Range(0, 5).Select(i => AddLamp(500 + 200 * i, 300))], copies = [.. Enumerable.Range(0, 5).Select(i => AddLamp(500 + 200 * i, 540))];
        script.AddMilestone("Memory")
            .Then(() => Switch(lamps, static i => i % 2 == 0))
            .Then(new DataTransferSetGameObjectStatesAction { DataSetter = new("lamps", lamps) })
            .Wait(1)
            .Then(new DataTransferApplyGameObjectStatesAction { DataGetter = new("lamps"), GameObjects = copies })
            .Then(Rain)
            .Wait(3)
            .Then(PutAway)
            .IfSkipped(PutAway);

        void PutAway()
        {
            Switch(lamps, static _ => false);
            Switch(copies, static _ => false);
        }

        Node AddLamp(float x, float y)
        {
            var lamp = scene.Put(Art.ItemStar, x, y, order: 6);
            lamp.Active = false;
            return lamp;
        }

        // Never more than five at once: each is a copy that has fallen before.
        void Rain()
        {
            for (var i = 0; i < 12; i++)
                WaitAndDo.Wait(0.2f * i, Fall);
        }

        void Fall()
        {
            if (!MainFactory.Instance.TryGetPrefabProduct(MakeDrop, 5, out var drop))
                return;
            drop.Node.WorldPosition = Props.At(scene.Session.Random.Range(300, 1600), -50);
            drop.Node.MoveYTo(-6, 0.8f, Ease.InQuad).Play(() => MainFactory.Instance.MakePrefabProductFree(drop));
        }
    }

    private static SpriteRenderer MakeDrop(Node parent) => parent.Add("Drop").Add(new SpriteRenderer { Sprite = Art.ItemStar, Order = 8 });

    private static void Switch(Node[] lamps, Func<int, bool> isOn)
    {
        for (var i = 0; i < lamps.Length; i++)
            lamps[i].Active = isOn(i);
    }
}
