/*
 * Names the page that an `AllianceContext` opens; `Invalid` is 0 and thus the value of an unset
 * field.
 */
namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The pages of the alliance dialog.</summary>
public enum AllianceSubScreenType
{
    Invalid = 0,
    AllianceList = 1,
    AllianceOverview = 2,
    AllianceMembers = 3,
    AllianceHelp = 4,
    AllianceGifts = 5,
    AllianceRally = 6,
    AllianceRallyDetail = 7,
    AllianceSearch = 8,
}
