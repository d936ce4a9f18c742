namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Parameters of the overlay that asks how many items to use.</summary>
public sealed class UiUseMultipleItemsOverlayData
{
    /// <summary>Returns true if the order was sent. `used` is called when the server has used them.</summary>
    public delegate bool UseItemsDelegate(int count, Action used);

    public string m_itemId = "";
    public UseItemsDelegate? m_useDelegate;
    /// <summary>The task that the items speed up, if any.</summary>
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
