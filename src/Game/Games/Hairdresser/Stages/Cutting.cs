/*
 * Adds the cutting milestone: scissors are dragged to the front locks, each marked with a line,
 * and a treated lock is cut and drops a piece of hair. The back locks are no targets; they are cut
 * together once the front is done. Lines and targets are built at once in Add, while the script's
 * steps only show, use and hide them.
 */
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>Snip, snap: what is cut falls.</summary>
internal static class Cutting
{
    public static void Add(Salon salon)
    {
        var (scissors, blades) = salon.AddTool(Scissors, 1478, 925, -24, new(200, 60), "Hairdresser/Scissors");
        var longOnes = salon.Locks.Where(static strand => strand.Drawing.Layer == HairLayer.Front).ToArray();
        // ToDictionary builds the lines here, still hidden, so Cut and ShowLines find one for each
        // target.
        var lines = longOnes.ToDictionary(static strand => strand, AddLine);
        var snips = salon.AddTargets(longOnes, blades, Cut);

        salon.Script.AddMilestone("Cutting")
            .Then(() => ShowLines(true))
            .Do("Cut", new UseToolAction { DraggableObjects = [scissors], ToolTargets = snips })
            .Then(() => ShowLines(false))
            .Then(CutBack)
            .Then(salon.Praise)
            .Tell("CutDone")
            .IfSkipped(() =>
            {
                ShowLines(false);
                // This is the lock's own Cut, not the local one, so a skip drops no pieces.
                foreach (var strand in longOnes)
                    strand.Cut();
                CutBack();
            });

        Node AddLine(HairLock strand)
        {
            var line = salon.Head.Add("Line", strand.Handle);
            line.Scale = new(0.35f);
            line.Add(new SpriteRenderer { Sprite = CutLine, Order = Salon.OnHair });
            line.Active = false;
            return line;
        }

        void ShowLines(bool areShown)
        {
            foreach (var line in lines.Values)
                line.Active = areShown;
        }

        void CutBack()
        {
            foreach (var strand in salon.Locks.Where(static strand => strand.Drawing.Layer == HairLayer.Back))
                strand.Cut();
        }

        void Cut(HairLock strand)
        {
            lines[strand].Active = false;
            strand.Cut();
            strand.Push(120);
            var piece = salon.Head.Add("Cut hair", strand.Handle - new Vector3(0, 0.6f, 0));
            piece.Angle = 80;
            var picture = piece.Add(new SpriteRenderer { Sprite = salon.CutPiece, Order = Salon.OnHair });
            // The piece sinks 3 units, turns from 80 to 140 and fades in the same 0.6 seconds,
            // then is destroyed; otherwise each cut would leave an unseen node on the head.
            Motion.Together(piece.MoveYTo(piece.Y - 3, 0.6f, Ease.InQuad), piece.TurnTo(140, 0.6f, Ease.Linear), picture.FadeTo(0, 0.6f, Ease.InQuad)).Play(piece.Destroy);
        }
    }
}
