/*
 * Runs a light over the given slots for a set number of rounds and then blinks the drawn slot.
 * PlayRewardsAnimation does the rounds and hands over to PlaySelectedRewardAnimation, which awaits
 * Blink for each blink. The checks with Exists end the animation when the component is destroyed
 * during a wait.
 */
namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>Moves a light over the prizes until it stops at the drawn one.</summary>
public sealed class UIGachaRewardsAnimator : SceneComponent
{
    [Authored] private float _nextRewardDelayInSeconds;
    [Authored] private int _selectedRewardBlinksCount;

    /// <summary>The duration of half a blink.</summary>
    [Authored] private float _selectedRewardBlinkDurationInSeconds;

    [Authored] private float _delayBeforeShowRewardWindowInSeconds;
    [Authored] private int _circlesCount;
    [Authored] private SoundClip _selectAudioClip = null!;

    private AudioService _audioService = null!;

    [Inject]
    public void ComponentConstructor(AudioService audioService) => _audioService = audioService;

    /// <summary>
    /// The selected slot has to be in the list, or the last round ends without blinking. With three
    /// circles, four slots and the second one drawn, the light makes 4 + 4 + 2 = 10 steps. With no
    /// circles the task ends at once.
    /// </summary>
    public async Task PlayRewardsAnimation(IReadOnlyList<UIGachaRewardSlot> rewardSlots, UIGachaRewardSlot selectedRewardSlot)
    {
        for (var circle = 1; circle <= _circlesCount; circle++)
        {
            foreach (var slot in rewardSlots)
            {
                _audioService.Fx.Play(_selectAudioClip);
                Highlight(slot, true);
                await Wait.Seconds(_nextRewardDelayInSeconds);
                if (!this.Exists())
                    return;
                Highlight(slot, false);
                // The drawn slot is passed like any other until the last circle.
                if (circle < _circlesCount || slot != selectedRewardSlot)
                    continue;
                // Set without assigning Data again, so the light reappears with the first Select
                // that follows and stays on through the blinks.
                slot.Data.Highlighted = true;
                await PlaySelectedRewardAnimation(slot);
                slot.Data.Highlighted = false;
                return;
            }
        }
    }

    public async Task PlaySelectedRewardAnimation(UIGachaRewardSlot rewardSlot)
    {
        for (var i = 0; i < _selectedRewardBlinksCount && this.Exists(); i++)
            await Blink(rewardSlot, (int)(_selectedRewardBlinkDurationInSeconds * 1000));
        if (!this.Exists())
            return;
        // Each blink ends unselected, so the selection is put back for the pause before the prize
        // is presented.
        Select(rewardSlot, true);
        await Wait.Seconds(_delayBeforeShowRewardWindowInSeconds);
    }

    /// <summary>
    /// Takes the duration of one half, so a blink lasts twice as long: 250 gives a quarter of a
    /// second selected and another quarter unselected.
    /// </summary>
    public async Task Blink(UIGachaRewardSlot rewardSlot, int selectedRewardBlinkDurationInMilliSeconds)
    {
        Select(rewardSlot, true);
        await Wait.Seconds(selectedRewardBlinkDurationInMilliSeconds / 1000f);
        if (!this.Exists())
            return;
        Select(rewardSlot, false);
        await Wait.Seconds(selectedRewardBlinkDurationInMilliSeconds / 1000f);
    }

    private static void Highlight(UIGachaRewardSlot slot, bool isHighlighted)
    {
        slot.Data.Highlighted = isHighlighted;
        // Changing a property of the data doesn't reach the view; assigning Data again does.
        slot.Data = slot.Data;
    }

    private static void Select(UIGachaRewardSlot slot, bool isSelected)
    {
        slot.Data.Selected = isSelected;
        slot.Data = slot.Data;
    }
}
