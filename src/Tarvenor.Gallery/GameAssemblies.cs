using System.Reflection;
using Tarvenor.Frame;
using Tarvenor.Ui.Screens.Logins;

namespace Tarvenor.Gallery;

/// The assemblies in which scenes, bindings and other automatically registered classes are searched.
public static class GameAssemblies
{
    /// What a running game needs: the client and its screens.
    public static IReadOnlyList<Assembly> Game { get; } = [typeof(MainContext).Assembly, typeof(UiLogin).Assembly];
    /// The game, and the gallery with its previews and sample data.
    public static IReadOnlyList<Assembly> All { get; } = [.. Game, typeof(GameAssemblies).Assembly];
}
