namespace Tarvenor.Engine.Testing;

/// The player's eyes.
public sealed partial class TestRig
{
    /// The words of all labels that are on and not faded out, in the order of the objects.
    public IReadOnlyList<string> VisibleTexts()
    {
        Step();
        return [.. VisibleLabels().Select(l => l.Value)];
    }

    /// The first label that is seen with these words.
    public Text Label(string words) =>
        VisibleLabels().FirstOrDefault(l => l.Value == words) ?? throw new InvalidOperationException($"nobody can read \"{words}\"");

    static IEnumerable<Text> VisibleLabels()
    {
        var labels = new List<Text>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects) root.GetAllInChildren(labels);
        return labels.Where(l => l.IsActiveAndEnabled && l.Value.Length > 0 && l.Canvas is { IsActiveAndEnabled: true } && l.Color.A * l.Alpha > 0);
    }
}
