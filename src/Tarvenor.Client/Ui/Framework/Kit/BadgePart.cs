using System.Globalization;

namespace Tarvenor.Ui.Framework.Kit;

/// Counts what waits behind a button. Nothing waits: it is gone.
public sealed class BadgePart : Component
{
    const int Most = 99;

    [field: Authored] public Text Number { get; set; }

    [field: Authored]
    public int Count
    {
        get;
        set
        {
            field = value;
            Number.Value = value > Most ? $"{Most}+" : value.ToString(CultureInfo.CurrentCulture);
            SceneObject.SetActive(value > 0);
        }
    }
}
