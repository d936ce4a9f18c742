/*
 * Stores a type number and passes each change to the subclass through OnTypeUpdated, which also
 * runs on enabling so that the authored number takes effect.
 */
using Tarvenor.Core;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Shows one of several things, chosen by a number.</summary>
public abstract class UiSelectorBase : Component
{
    public const int DEFAULT_TYPE = 0;

    [Authored] protected int m_type;

    protected abstract void OnTypeUpdated();

    public void SetType(int type)
    {
        if (type == m_type) return;
        m_type = type;
        OnTypeUpdated();
    }

    public void SetType<T>(T type) where T : struct, Enum => SetType(EnumInt32ToInt.Convert(type));

    /// <summary>
    /// Updates even if the type is already 0, unlike SetType.
    /// </summary>
    public void Clear()
    {
        m_type = DEFAULT_TYPE;
        OnTypeUpdated();
    }

    protected override void OnEnabled() => OnTypeUpdated();
}
