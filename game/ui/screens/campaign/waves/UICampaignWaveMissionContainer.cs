/*
 * Shows the next mission's card under a lock until the wave is completed. SetCompleted jumps to
 * either state, while SetCompletedSmooth fades the lock out and puts the check on the card only
 * when that fade has ended.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>A wave whose only reward is the next mission.</summary>
public sealed class UICampaignWaveMissionContainer : UICampaignWaveContainer, ISmoothCompletable
{
    [Authored] private UIWaveContainerLock _lock = null!;
    [Authored] private UIMissionCard _missionCard = null!;

    public void SetMission(ICampaignMissionProgressModel mission) => _missionCard.SetData(mission);

    public override void SetCompleted(bool isCompleted)
    {
        base.SetCompleted(isCompleted);
        _lock.SetActive(true);
        _lock.SetLockActive(!isCompleted);
        _lock.SetCardChecks(isCompleted ? [_missionCard.Transform.Position] : []);
    }

    public Tween SetCompletedSmooth()
    {
        // Both marks show during the fade; SetCompleted(true) afterwards leaves only the check.
        Serif.SceneObject.Active = true;
        Check.Active = true;
        _lock.SetActive(true);
        return _lock.SetLockActiveSmooth(false).OnEnd(() => _lock.SetCardChecks(_missionCard.Transform.Position));
    }
}
