using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// The timer over a building that is worked on. A press does what its sign says. When it has closed, it is gone for good.
public sealed class UiOverlay3DProgressBar : UiRoundBuildingProgress
{
    [Authored] public UiButton m_button;

    /// With the place that it hung over.
    public event Action<Transform>? Destroyed;

    public override bool Is3DOverlay => true;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnPressed);
    }

    protected override void OnAnimationFinished()
    {
        base.OnAnimationFinished();
        Destroyed?.Invoke(Target!.GetTransform());
        Life.Destroy(SceneObject);
    }

    bool OnPressed(UiButton button)
    {
        Data.AffairCityDataProvider.ExecuteBuildingAction(SlotId);
        return true;
    }
}
