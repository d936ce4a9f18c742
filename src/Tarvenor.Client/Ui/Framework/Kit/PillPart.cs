namespace Tarvenor.Ui.Framework.Kit;

/// A small dark label on the edge of a picture: an amount, a level.
public sealed class PillPart : Component
{
    [field: Authored] public Text Label { get; set; }

    public void Show(string text, Color edge)
    {
        Label.Value = text;
        Get<Plate>()!.Look = Looks.Pill(edge);
        SceneObject.SetActive(text != "");
    }
}
