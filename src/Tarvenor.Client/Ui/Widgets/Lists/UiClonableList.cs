namespace Tarvenor.Ui.Widgets.Lists;

/// A list that is copied as a whole: the copy keeps its rows.
public class UiClonableList : UiList
{
    protected override void OnWake()
    {
        base.OnWake();
        FindEntriesAfterListCloned<UiListEntry>(null);
    }
}
