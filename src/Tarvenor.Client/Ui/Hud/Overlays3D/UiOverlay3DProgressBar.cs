using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>The timer over a building that is being worked on. A click does what its icon shows. After closing it destroys itself.</summary>
public sealed class UiOverlay3DProgressBar : UiRoundBuildingProgress
{
    [Authored] public UiButton m_button;

    /// <summary>Raised with the transform of the building slot.</summary>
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
