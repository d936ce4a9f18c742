namespace Tarvenor.Ui.Framework.Selections;

/// Tells the overlay that asks "how many?" of what, who uses them, and on what.
public sealed class UiUseMultipleItemsOverlayData
{
    /// True if they were used.
    public delegate bool UseItemsDelegate(int count);

    public string m_itemId = "";
    public UseItemsDelegate? m_useDelegate;
    /// Measures the work that they shall speed up.
    public ISpeedUpProgress? m_optionalProgress;

    public void Set(string itemId, UseItemsDelegate? useItemsDelegate, ISpeedUpProgress? optionalProgress)
    {
        m_itemId = itemId;
        m_useDelegate = useItemsDelegate;
        m_optionalProgress = optionalProgress;
    }
    public void Reset()
    {
        m_itemId = "";
        m_useDelegate = null;
        m_optionalProgress = null;
    }
}
