/*
 * Adds the dyeing milestone: a tap on a pot picks the colour, and the brush gives it to the locks
 * it is dragged over. The local color is the shared state: pots write it, and Paint reads it at
 * the moment a lock is done. Played or skipped, PutAway hides the pots and clears the tools.
 */
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>Any pot, any lock: the colour runs from root to tip.</summary>
internal static class Dyeing
{
    public static void Add(Salon salon)
    {
        var pots = salon.Room.Add("Pots");
        // Must match DyeTipRose below, so that the brush shows the colour it paints before any pot
        // is tapped.
        var color = "rose";
        var (brush, tip) = salon.AddTool(DyeBrush, 1830, 910, 16, new(120, 60), "Hairdresser/Brush");
        var paint = brush.Node.Put(DyeTipRose, 960, 540, 1, Salon.Tool + 1).Get<SpriteRenderer>()!;
        // Four pots to a row: index 5 lands at x 218 in the lower row, y 984.
        for (var i = 0; i < Salon.Colors.Length; i++)
            AddPot(Salon.Colors[i], 84 + 134 * (i % 4), i < 4 ? 862 : 984);
        pots.Active = false;
        var locks = salon.AddTargets(salon.FrontLocks, tip, Paint);

        salon.Script.AddMilestone("Dyeing")
            .Then(() =>
            {
                pots.Active = true;
                salon.PutToolsAway(except: brush.Node);
            })
            .Do("Dye", new UseToolAction { DraggableObjects = [brush], ToolTargets = locks })
            .Then(PutAway)
            .Then(salon.Praise)
            .Tell("DyeDone")
            .IfSkipped(PutAway);

        void PutAway()
        {
            pots.Active = false;
            salon.PutToolsAway();
        }

        void AddPot(string name, float x, float y)
        {
            var pot = pots.Put(new($"games/Hairdresser/dye-pot-{name}"), x, y, 0.56f, Salon.Tool - 1);
            pot.Add(new CircleCollider { Size = 1.1f });
            Sprite dipped = new DrawingName($"games/Hairdresser/dye-tip-{name}");
            pot.Add(new LaterPictures { Sprites = [dipped] });
            pot.Add(new AnimatableButton { ClickSound = Audio.GenericSoundName.Pop01 }).AddTriggerAction(() =>
            {
                color = name;
                paint.Sprite = dipped;
                pot.HopTo(pot.Position, 0.3f, 0.3f, Ease.Linear).Play();
            });
        }

        void Paint(HairLock strand)
        {
            strand.Dye(color);
            salon.Cap.Sprite = new DrawingName($"games/Hairdresser/hair-cap-{color}");
            // Back locks are no targets, so they follow the front lock whose name ends alike:
            // side-outer-left yields left, and the back locks ending in left take its colour.
            foreach (var behind in salon.Locks.Where(behind => behind.Drawing.Layer == HairLayer.Back && behind.Drawing.Name.EndsWith(strand.Drawing.Name.Split('-')[^1], StringComparison.Ordinal)))
                behind.Dye(color);
        }
    }
}
