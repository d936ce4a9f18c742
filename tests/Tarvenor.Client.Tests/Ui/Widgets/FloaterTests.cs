using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class FloaterTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(typeof(MainContext).Assembly);

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Hide_while_something_else_matters_and_come_back()
    {
        _rig.Load("Hud.Floaters");
        var (chest, marches) = (_rig.Find<UiFloater>("Open"), _rig.Find<UiFloater>("Marches"));
        (bool, bool) Seen() => (chest.SceneObject.ActiveSelf, marches.SceneObject.ActiveSelf);
        Assert.Equal((true, true), Seen());

        chest.BuildingSelected.Dispatch(4, default);
        Assert.Equal((false, true), Seen());
        chest.TutorialStepActive.Dispatch(true);
        chest.PointOfInterestDeselected.Dispatch(PointOfInterestType.None);
        Assert.Equal((false, false), Seen());
        chest.TutorialStepActive.Dispatch(false);
        Assert.Equal((true, true), Seen());
        chest.SceneRenderingChangedSignal.Dispatch(false);
        Assert.Equal((false, false), Seen());
    }
}
