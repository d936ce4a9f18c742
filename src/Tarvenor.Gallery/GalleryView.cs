using System.Collections;

namespace Tarvenor.Gallery;

/// <summary>Shows the selected page. The arrow keys select the next page, and Escape quits.</summary>
sealed class GalleryView : Component
{
    [Authored] public ScrollView List;
    [Authored] public List<Toggle> Entries;
    [Authored] public SceneObject Stage;

    readonly List<SceneObject> _shown = [];
    string? _wanted, _open;
    bool _isLoading;

    protected override void OnFirstFrame()
    {
        foreach (var entry in Entries)
        {
            entry.Changed += on =>
            {
                if (on) Show(entry.Name);
            };
        }
        if (Entries.Count > 0) Entries[0].IsOn = true;
    }

    protected override void OnFrame()
    {
        if (Input.KeyDown(Key.Escape)) App.Quit();
        if (Input.KeyDown(Key.Up) || Input.KeyDown(Key.Left)) Go(-1);
        if (Input.KeyDown(Key.Down) || Input.KeyDown(Key.Right)) Go(1);
    }

    void Go(int step)
    {
        int next = Entries.FindIndex(e => e.IsOn) + step;
        if (next < 0 || next >= Entries.Count) return;
        Entries[next].IsOn = true;
        List.Show(Entries[next].SceneObject.Rect!);
    }

    void Show(string page)
    {
        _wanted = page;
        if (!_isLoading) StartCoroutine(Exchange());
    }

    /// <summary>While a page is loading, only the latest selection is remembered.</summary>
    IEnumerator Exchange()
    {
        _isLoading = true;
        while (_open != _wanted)
        {
            string page = _wanted!;
            var load = Scenes.Load(page, LoadMode.Additive);
            yield return load;
            Close();
            _open = page;
            if (load.Error == null) PutOnStage(Scenes.Find(page)!);
        }
        _isLoading = false;
    }

    /// <summary>Moves the page's canvases into the gallery's stage, so that they do not fill the window. 3D scenes are visible behind it.</summary>
    void PutOnStage(LoadedScene scene)
    {
        scene.Roots(_shown);
        foreach (var root in _shown)
        {
            if (root.Rect is not { } rect || root.Get<Canvas>() == null) continue;
            rect.SetParent(Stage.Transform, keepWorld: false);
            rect.LocalScale = Vector3.One;
            rect.Stretch();
        }
    }

    void Close()
    {
        foreach (var root in _shown) Life.Destroy(root);
        _shown.Clear();
        if (_open != null) Scenes.Unload(_open);
    }
}
