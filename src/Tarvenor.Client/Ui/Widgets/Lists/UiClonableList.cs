namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>A list that is copied as a whole: the copy keeps its rows.</summary>
public class UiClonableList : UiList
{
    protected override void OnWake()
    {
        base.OnWake();
        FindEntriesAfterListCloned<UiListEntry>(null);
    }
}
