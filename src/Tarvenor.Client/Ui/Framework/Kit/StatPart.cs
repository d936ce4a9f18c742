namespace Tarvenor.Ui.Framework.Kit;

/// A value, and what something would make of it.
public sealed class StatPart : Component
{
    [field: Authored] public Text Label { get; set; }
    /// None in a row that was built without.
    [field: Authored] public Image? Picture { get; set; }
    [field: Authored] public Text Value { get; set; }
    [field: Authored] public Image Arrow { get; set; }
    [field: Authored] public Text Change { get; set; }

    /// Helps or harms by so much.
    public void ShowChange(string value, string change, bool good) => Show(value, change, good, good ? Sign.Up : Sign.Down);

    /// Becomes another value.
    public void ShowNew(string value, string next, bool good = true) => Show(value, next, good, Sign.Next);

    public void Show(string value) => Show(value, "", true, Sign.Next);

    void Show(string value, string change, bool good, Sign sign)
    {
        var color = good ? Theme.Positive : Theme.Negative;
        Value.Value = value;
        (Change.Value, Change.Color) = (change, color);
        (Arrow.Sprite, Arrow.Color) = (Art.Of(sign), color);
        Change.SceneObject.SetActive(change != "");
        Arrow.SceneObject.SetActive(change != "");
    }
}
