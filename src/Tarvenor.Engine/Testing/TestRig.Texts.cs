namespace Tarvenor.Engine.Testing;

/// <summary>Access to the visible texts.</summary>
public sealed partial class TestRig
{
    /// <summary>Returns the texts of all labels that are active and not transparent, in hierarchy order.</summary>
    public IReadOnlyList<string> VisibleTexts()
    {
        Step();
        return [.. VisibleLabels().Select(l => l.Value)];
    }

    /// <summary>Returns the first visible label with this text.</summary>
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
