using System.Globalization;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A counter badge on a button. It is hidden while the count is 0.</summary>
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
