namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A small dark label on the edge of a picture: an amount, a level.</summary>
public sealed class PillPart : Component
{
    [field: Authored] public Text Label { get; set; }

    /// <summary>Null until the first text, while the pill has the look that it was built with.</summary>
    Color? _edge;

    public void Show(string text, Color edge)
    {
        Label.Value = text;
        if (edge != _edge)
        {
            _edge = edge;
            Get<Plate>()!.Look = Looks.Pill(edge);
        }
        SceneObject.SetActive(text != "");
    }
}
