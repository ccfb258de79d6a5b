using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>What any scene may use; none does at present.</summary>
public sealed partial class RudozevBehaviours
{
    /// <param name="list">Numbers of actions, as "3,5,8".</param>
    public void DoRandomAction(string list)
    {
        if (IsConversing) return;
        var numbers = list.Split(',', StringSplitOptions.TrimEntries);
        characterAnim?.Trigger("action_" + numbers[Random.Next(numbers.Length)]);
        WaitAnew();
    }

    public void GoToURL() => Publisher.Current.OpenSearch();
}
