namespace Tarvenor.Ui.Framework.Views;

/// <summary>Refreshes the views whose data have changed.</summary>
public interface IUiServerDrivenViewManager
{
    /// <summary>Refreshes the dirty views. Called once per frame.</summary>
    void Process();
    void Add(UiServerDrivenView view);
    void Remove(UiServerDrivenView view);
    bool NotifyDirty(UiServerDrivenView view);
    void NotifyLogin();
    /// <summary>For a change that may concern every view.</summary>
    void NotifyAllDirty();
}
