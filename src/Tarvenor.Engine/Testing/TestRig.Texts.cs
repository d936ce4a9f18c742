namespace Tarvenor.Engine.Testing;

/// The player's eyes.
public sealed partial class TestRig
{
    /// The words of all labels that are on and not faded out, in the order of the objects.
    public IReadOnlyList<string> VisibleTexts()
    {
        Step();
        var labels = new List<Text>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects) root.GetAllInChildren(labels);
        return [.. labels.Where(l => l.IsActiveAndEnabled && l.Value.Length > 0 && l.Canvas is { IsActiveAndEnabled: true } && l.Color.A * l.Alpha > 0).Select(l => l.Value)];
    }
}
