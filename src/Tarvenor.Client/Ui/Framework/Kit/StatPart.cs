namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A named value with an optional change or new value beside it.</summary>
public sealed class StatPart : Component
{
    [field: Authored] public Text Label { get; set; }
    /// <summary>The icon; null if the row was built without one.</summary>
    [field: Authored] public Image? Picture { get; set; }
    [field: Authored] public Text Value { get; set; }
    [field: Authored] public Image Arrow { get; set; }
    [field: Authored] public Text Change { get; set; }

    /// <summary>Shows the value and a difference, coloured as good or bad.</summary>
    public void ShowChange(string value, string change, bool good) => Show(value, change, good, good ? Sign.Up : Sign.Down);

    /// <summary>Shows the value and the one that it will become.</summary>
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
