namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>An element of a screen, and the canvas that draws it. Elements on a disabled canvas are invisible.</summary>
readonly record struct UiObjectAndCanvas(SceneObject Object, Canvas? Canvas)
{
    public bool IsSeen => Object.Exists() && Object.ActiveInHierarchy && Canvas.OrNone() is not { Enabled: false };

    public static UiObjectAndCanvas Of(SceneObject element) => new(element, element.GetInParents<Canvas>(inactive: true));
}
