using Zudadezadar.Gameplay.Astronaut;

namespace Wumbles.Game.Tests.Games.Astronaut;

public sealed class FloatingTests : GameTest
{
    /// <summary>A rock that is hit doesn't jump first. When it comes again, it floats about the same place.</summary>
    [Fact]
    public void WhatFloatsGoesOffAsItHangsThere()
    {
        var place = new Vector3(2, 0, 0);
        var rock = Session.Scene.Add("Rock", place);
        var floating = rock.Add(new InSpaceIdleAnimation());
        for (var round = 0; round < 8; round++)
        {
            floating.IsEnabled = true;
            Session.StepFor(1.3f);
            var before = (rock.Position, rock.Angle);
            floating.IsEnabled = false;
            Assert.Equal(before, (rock.Position, rock.Angle));
            Assert.NotEqual(0, rock.Angle);
            Assert.InRange(Vector3.Distance(place, rock.Position), 0, 0.62f);
            if (round == 4)
                rock.Position = place = new(-3, 1, 0); // it comes again elsewhere
        }
    }
}
