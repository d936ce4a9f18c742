/*
 * Turns calls for presets into requests to the server and turns the answers into signals. List,
 * Set, Delete and Rename send and return nothing; results come in through HandleResponse, which
 * dispatches one signal for a single preset and another for a whole list. The commands bound to
 * those signals then write to MarchPresetModel, so this class does not touch the model. Set also
 * leaves its colour in m_color, which Rename reads.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Services;
using Tarvenor.Frame.StartupData;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.MarchPresets;

/// <summary>Saves, renames and deletes the player's presets, and passes on those that the server answers or pushes.</summary>
public sealed class MarchPresetService : TvService, IMarchPresetService
{
    public const string SERVICE_NAME = "marchpreset";
    public const string METHOD_LIST = "list";
    public const string METHOD_SET = "set";
    public const string METHOD_DELETE = "delete";
    public const string METHOD_RENAME = "rename";

    /// <summary>Stands for "no name": a preset without name, guardian and troops means that it was deleted.</summary>
    const string WHITESPACE_NAME = " ";

    /// <summary>
    /// The same two types that HandleResponse tells apart; keep both places in step.
    /// </summary>
    static readonly Type[] s_associatedResponses = [typeof(Shr.MarchPreset), typeof(Shr.MarchPresetList)];

    /// <summary>Renaming sends the colour of the last save.</summary>
    string m_color = "";

    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public MarchPresetResponseReceivedSignal PresetReceivedSignal { get; set; }
    [Inject] public MarchPresetListResponseReceivedSignal ListReceivedSignal { get; set; }

    public override string ServiceName => SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public void List() => Ask(METHOD_LIST);

    public void Set(int presetId, IReadOnlyDictionary<UiTroopId, int> troops, string guardianId, string name, string hexColor)
    {
        // Kept beyond this request because Rename receives no colour of its own to send.
        m_color = hexColor;
        SendRequest(METHOD_SET, new Shr.MarchPreset
        {
            presetIndex = presetId,
            name = PrepareName(name, StartupDataModel.GetPresetNameMaxLength()),
            guardianId = guardianId,
            color = m_color,
            marchPresetTroop = [.. troops.Select(troop => new Shr.MarchPresetTroop { troopId = UiEnumHelper.Convert(troop.Key), amount = troop.Value })],
        });
    }

    public void Delete(int presetId) => SendRequest(METHOD_DELETE, new Shr.MarchPresetRequest { presetIndex = presetId });

    public void Rename(int presetId, string name) => SendRequest(
        METHOD_RENAME, new Shr.MarchPreset { presetIndex = presetId, name = PrepareName(name, StartupDataModel.GetPresetNameMaxLength()), color = m_color });

    /// <summary>Trims the name and cuts it to the maximum length.</summary>
    internal static string PrepareName(string? name, int maxLength)
    {
        // The second Trim is needed because the cut may end just behind a space: " My army " with
        // a maximum of 3 becomes "My army", then "My ", then "My".
        string prepared = (name ?? "").Trim().Cut(maxLength).Trim();
        return prepared.Length == 0 ? WHITESPACE_NAME : prepared;
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Shr.MarchPreset preset:
                // The content decides, not the action passed in: a preset counts as deleted if
                // name and guardian are empty strings and it has no troops. One with the name " "
                // is therefore still saved.
                bool isDeleted = preset is { name: "", guardianId: "", marchPresetTroop.Count: 0 };
                PresetReceivedSignal.Dispatch(preset, isDeleted ? ServerActionType.DELETE : ServerActionType.SAVE);
                break;
            case Shr.MarchPresetList list:
                ListReceivedSignal.Dispatch(list);
                break;
        }
    }
}
