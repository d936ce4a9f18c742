using Tarvenor.Engine.Testing;

namespace Tarvenor.Play.Tests;

/// <summary>Finds what a player could press, without knowing the screen.</summary>
static class ReachableControls
{
    /// <summary>The controls whose middle a click would meet now.</summary>
    public static List<Selectable> Of(TestRig rig) =>
        EventSystem.Current == null
            ? []
            : rig.FindAll<Selectable>().FindAll(control => control is { IsActiveAndEnabled: true, Interactable: true } && IsInFront(control));

    /// <summary>The last names of the control's path.</summary>
    public static string PathOf(Selectable control)
    {
        var path = new List<string>();
        for (var at = control.Transform; at != null && path.Count < 5; at = at.Parent) path.Insert(0, at.SceneObject.Name);
        return string.Join('/', path);
    }

    /// <summary>A caption with a number is left out, so that a countdown does not make a new control each second.</summary>
    public static string NameOf(Selectable control)
    {
        string caption = control.SceneObject.GetInChildren<Text>()?.Value ?? "";
        return $"{PathOf(control)} \"{(caption.Any(char.IsDigit) ? "#" : caption)}\"";
    }

    static bool IsInFront(Selectable control) =>
        control.SceneObject.Rect != null && TestRig.FrontMost(TestRig.PointOf(control))?.GetInParents<Selectable>() == control;
}
