using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Playground;

/// <summary>A strict hairdresser: each step for hair in its turn. The game's own lets a child choose.</summary>
internal static class HairStepsScene
{
    public static void Build(Node scene)
    {
        var salon = new Salon(scene, new RolePlayScript(scene, HairdresserScene.CreateData()));
        var (hair, sides) = (salon.Wumble.Locks, salon.FrontLocks.Where(strand => strand.Drawing.Layer == HairLayer.Front).ToArray());
        var brush = salon.Things.Put(Art.Games.Hairdresser.Brush, 300, 960, 0.42f, Salon.Tool).Add(new HairBrushTool { Salon = salon, Line = "Brush", TipInDrawing = new(160, 184), Sound = "Hairdresser/Brush" });
        var scissors = salon.Things.Put(Art.Games.Hairdresser.ScissorsShort, 1620, 960, 0.4f, Salon.Tool).Add(new HairScissorsTool { Salon = salon, Line = "Cut", TipInDrawing = new(200, 130), Sound = "Hairdresser/Scissors", ShowsLines = true });
        salon.Script.AddMilestone("Steps")
            .Do("Brush", new HairBrushToPoseAction { Brush = brush, Locks = sides })
            .Do("Cut", new HaircutAction { ScissorsTool = scissors, HairGroupsToCut = [new(sides[..2]), new(sides[2..])] })
            .Then(() => scissors.ShowsLines = false)
            .Then(new HairChangePoseAction { Locks = hair, Pose = HairPose.Styled, AnimationDuration = 1 })
            .Then(new HairChangePhysicsSettingsAction { Locks = hair, HairPhysicsSettingsToApply = HairPhysicsSettings.Bouncy })
            .Then(() => salon.Guest.PlayReaction(NPCResponseType.Success))
            .Wait(2)
            .Then(new HairRotationControllerStateAction { Locks = hair, RotationControllerState = RotationControllerState.Disable })
            .Wait(2)
            .Then(new HairFadeAction { Locks = hair, FadeType = FadeType.FadeOut })
            .Wait(1)
            .Then(new HairFadeAction { Locks = hair, FadeType = FadeType.FadeIn })
            .Then(new HairRotationControllerStateAction { Locks = hair, RotationControllerState = RotationControllerState.Enable })
            .Wait(1)
            .Then(new LoadMainMenuAction());
    }
}
