using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Screens.Tutorials;

namespace Tarvenor.Client.Tests.Tutorial;

/// <summary>Uses the gallery's sample step, in which the arrow points at a button in a panel.</summary>
public sealed class ClickCatcherTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly TutorialView _view;
    readonly Button _target;
    int _clicks, _completed;

    public ClickCatcherTests()
    {
        _rig.Load("Hud.Tutorial");
        _rig.Step(5);
        _view = _rig.FindAll<TutorialView>().Single();
        _target = _rig.Label("Build").GetInParents<Button>()!;
        _target.Clicked += () => _clicks++;
        _view.TutorialStepCompletedSignal.AddListener(() => _completed++);
        _view.BlockAllInputExcept(_target.SceneObject, isUi: true, showClickCatcherWithColor: false);
    }

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Passes_on_only_clicks_on_the_target()
    {
        _rig.Click(_target);                    // too early, like the second click of a double click
        _rig.Step(60);
        _rig.Click(new Vector2(300, 300));
        _rig.Press(_target);
        _rig.MoveTo(new Vector2(300, 300));
        _rig.Release();
        _rig.Step(5);
        Assert.Equal(0, _clicks);
        _rig.Click(_target);
        _rig.Step(5);
        Assert.Equal((1, 0), (_clicks, _completed));
    }

    [Fact]
    public void A_target_that_goes_away_completes_the_step()
    {
        _target.SceneObject.SetActive(false);
        _rig.Step();
        Assert.Equal((1, false), (_completed, _view.m_clickCatcher.SceneObject.ActiveSelf));
    }
}
