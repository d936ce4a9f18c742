using System.Globalization;

namespace Tarvenor.Ui.Framework.Kit;

/// A counter badge on a button. It is hidden while the count is 0.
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
