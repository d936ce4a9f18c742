namespace Tarvenor.Ui.Widgets.LayoutRules;

/// <summary>Base class for components that depend on the size of the window. They apply it when they are enabled and whenever it changes.</summary>
public abstract class ScreenFitter : Component
{
    protected abstract void Fit(Vector2 screenSize);

    protected override void OnEnabled()
    {
        Screen.Resized += FitToScreen;
        FitToScreen();
    }

    protected override void OnDisabled() => Screen.Resized -= FitToScreen;

    void FitToScreen() => Fit(new(Screen.Width, Screen.Height));
}
