/*
 * Interrupts an opening animation and checks that closing goes on from the scale reached. With a
 * linear curve over one second, the scale equals the elapsed part of the second.
 */
using Tarvenor.Core.Behaviours;
using Tarvenor.Engine.Testing;

namespace Tarvenor.Client.Tests.Core;

public sealed class OpenCloseScaleTests
{
    [Fact]
    public void A_reversed_opening_closes_from_the_scale_it_had_reached()
    {
        using var rig = new TestRig();
        var animation = new SceneObject("Marker").Add<SimpleOpenCloseAnimation>(a =>
        {
            a.m_animationCurve = Curve.Linear(0, 0, 1, 1);
            a.m_animationDuration = 1;
        });
        List<string> calls = [];
        animation.Show(() => calls.Add("open"));
        rig.Step(7, 0.1f);
        animation.Hide(() => calls.Add("closed"));
        rig.Step(1, 0.1f);
        // Opening reached 0.7 and one closing step takes 0.1 away. A closing that began at full
        // size would stand at 0.9.
        Assert.Equal(0.6f, animation.Transform.LocalScale.X, 3);
        rig.Step(7, 0.1f);
        Assert.Equal(["closed"], calls);
    }
}
