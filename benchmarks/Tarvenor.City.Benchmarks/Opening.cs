using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;

namespace Tarvenor.Benchmarks;

/// <summary>How the player opens one dialog.</summary>
/// <param name="Scene">The scene that must be open afterwards.</param>
/// <param name="Open">The player's last step, which is measured.</param>
/// <param name="Before">A step that has to come first, and is not measured.</param>
sealed record Opening(string Scene, Action Open, Action? Before = null)
{
    /// <summary>True if it is opened on the world map, with a dungeon in sight.</summary>
    public bool IsOnMap { get; init; }

    public static readonly Opening[] All =
    [
        .. typeof(Opening).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IOpenings)))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .SelectMany(type => ((IOpenings)Activator.CreateInstance(type)!).All),
    ];

    public static void Show(DialogType type, IDialogContext? context = null) =>
        UiView.DialogManager!.OpenWithParameters(type, context, closeOthers: true, overrideAddToHistory: false);

    public static void Push(OverlayType type, IDialogContext? context = null) => UiView.OverlayStack!.Push(type, context);

    /// <summary>The screen of a building in the city.</summary>
    public static void Enter(UiBuildingType building)
    {
        UiView.SelectionModel.BuildingSlotId = UiView.Data.BuildingDataProvider.GetSlotId(building);
        UiView.DialogManager!.OpenByBuildingType(building, closeOthers: true, overrideAddToHistory: false);
    }
}
