using System.Reflection;
using Tarvenor.Frame;
using Tarvenor.Ui.Screens.Logins;

namespace Tarvenor.Gallery;

/// <summary>The assemblies in which scenes, bindings and other automatically registered classes are searched.</summary>
public static class GameAssemblies
{
    /// <summary>What a running game needs: the client and its screens.</summary>
    public static IReadOnlyList<Assembly> Game { get; } = [typeof(MainContext).Assembly, typeof(UiLogin).Assembly];
    /// <summary>The game, and the gallery with its previews and sample data.</summary>
    public static IReadOnlyList<Assembly> All { get; } = [.. Game, typeof(GameAssemblies).Assembly];
}
