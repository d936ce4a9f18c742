namespace Tarvenor.Engine;

/// <summary>A dropdown list.</summary>
public class Dropdown : Selectable, IPointerClick
{
    [Authored] List<string> _options = [];
    [Authored] int _value;
    SceneObject? _list;

    /// <summary>Raised with the index of the selected option, also for changes by code.</summary>
    public event Action<int>? Changed;

    [field: Authored] public Text? Label { get; set; }
    /// <summary>The template of the open list: an inactive object below this one with the item and its frame. It is cloned for display.</summary>
    [field: Authored] public SceneObject? Template { get; set; }
    /// <summary>The item in the template, which is cloned for each option.</summary>
    [field: Authored] public DropdownItem? Item { get; set; }

    public IReadOnlyList<string> Options => _options;
    public int Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, _options.Count - 1));
            if (value == _value) return;
            _value = value;
            ShowValue();
            Changed.Raise(this, value);
        }
    }
    public bool IsOpen => _list != null;

    /// <summary>The selected index is kept if there are enough options.</summary>
    public void SetOptions(IEnumerable<string> options)
    {
        Close();
        _options = [.. options];
        Value = _value;
        ShowValue();
    }

    public void Open()
    {
        if (IsOpen || !IsInteractable || !Template.Exists() || !Item.Exists()) return;
        _list = Life.Clone(Template!, Template!.Transform.Parent);
        var canvas = _list.GetOrAdd<Canvas>();                      // in front of all other canvases, and not clipped by masks
        (canvas.OverrideSorting, canvas.SortingOrder) = (true, short.MaxValue);
        CoverTheRest(_list);
        AddItems(_list.GetInChildren<DropdownItem>(inactive: true)!);
        _list.SetActive(true);
        Layouts.CompleteNow();
        KeepOnScreen(_list.Rect!);
        Refresh();
    }

    public void Close()
    {
        if (_list == null) return;
        Life.Destroy(_list);
        _list = null;
        Refresh();
    }

    protected override bool IsInUse => IsOpen;

    public void OnPointerClick(PointerEvent e)
    {
        if (IsOpen) Close();
        else Open();
    }

    internal override void Attach()
    {
        base.Attach();
        ShowValue();
    }
    internal override void Detach()
    {
        Close();
        base.Detach();
    }

    void ShowValue()
    {
        if (Label.Exists()) Label!.Value = _value < _options.Count ? _options[_value] : "";
    }

    void AddItems(DropdownItem first)
    {
        for (int i = 0; i < _options.Count; i++)
        {
            int option = i;
            var item = i == 0 ? first : Life.Clone(first, first.Transform.Parent);
            item.SetSilently(i == _value);
            if (item.Label.Exists()) item.Label!.Value = _options[i];
            item.Changed += _ =>
            {
                Value = option;
                Close();
            };
        }
        first.SceneObject.SetActive(_options.Count > 0);
    }

    /// <summary>Adds an invisible area around the list. A click on it only closes the list.</summary>
    void CoverTheRest(SceneObject list)
    {
        var cover = new SceneObject("Cover", list, rect: true);
        cover.Rect!.SetSize(new(10_000));
        cover.Add<EmptyGraphic>();
        cover.Add<LayoutElement>().Ignore = true;
        cover.Add<Button>().Clicked += Close;
        cover.Transform.SetFirst();
    }

    /// <summary>Opens the list upwards if there is not enough space below, and over its own control if there is not enough above either.</summary>
    void KeepOnScreen(RectTransform list)
    {
        if (Canvas.Above(Transform)?.Outermost.SceneObject.Rect is not { } screen || SceneObject.Rect is not { } own) return;
        if (OnScreen(list.Rect.Min) >= screen.Rect.Min.Y) return;
        list.AnchoredPosition += new Vector2(0, list.Size.Y + own.Size.Y);
        list.AnchoredPosition -= new Vector2(0, Math.Max(0, OnScreen(list.Rect.Max) - screen.Rect.Max.Y));

        float OnScreen(Vector2 corner) => screen.ToLocal(list.ToWorld(new(corner, 0))).Y;
    }
}
